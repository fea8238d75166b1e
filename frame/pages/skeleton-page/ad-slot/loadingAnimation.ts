import { circle, fill, group, lottieDocument } from "@quarvel/ui/design-system/animation";
import { DarkColor, LightColor } from "@quarvel/ui/design-system/tokens";

/** The whole box breathes; the shape reaches beyond the canvas on all sides. */
const breathing = (name: string, color: string) =>
  lottieDocument(name, 90, [
    group([circle(80), fill(color)], {
      opacity: [
        [0, 40],
        [45, 100],
        [90, 40],
      ],
    }),
  ]);

export const loadingLight = breathing("bannerLoadingLight", LightColor.grays300);
export const loadingDark = breathing("bannerLoadingDark", DarkColor.grays300);
