/*
 * Builds the loading animation in code from theme colours, one version for each scheme. The
 * triangle's opacity runs from 100 to 35 at frame 60 and back to 100 at frame 120, so the loop has
 * no jump.
 */
import { circle, fill, group, line, lottieDocument } from "@quarvel/ui/design-system/animation";
import { darkModeColors, lightModeColors } from "@quarvel/ui/theme";

/** A film's triangle that breathes on its ground. */
const skeleton = (ground: string, shape: string) =>
  lottieDocument("film", 120, [
    group([line([-3, -5], [6, 0], [-3, 5], [-3, -5]), fill(shape)], {
      opacity: [
        [0, 100],
        [60, 35],
        [120, 100],
      ],
    }),
    group([circle(70), fill(ground)]),
  ]);

export const requireBuyflowVideoSkeletonLight = () =>
  skeleton(lightModeColors.GRAY_200, lightModeColors.GRAY_400);
export const requireBuyflowVideoSkeletonDark = () =>
  skeleton(darkModeColors.GRAY_200, darkModeColors.GRAY_400);
