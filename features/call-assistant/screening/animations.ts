import { circle, fill, group, lottieDocument, stroke } from "@quarvel/ui/design-system/animation";
import { LightColor } from "@quarvel/ui/design-system/tokens";

const { fixedBrandBlue, fixedBrandCobalt } = LightColor;
const FRAMES = 120;

/** A ring that spreads from the middle and fades, again and again. */
const ring = (color: string, start: number, width: number) =>
  group([circle(40), stroke(color, width)], {
    scale: [
      [0, 10],
      [start, 10],
      [start + 70, 110],
      [FRAMES, 110],
    ],
    opacity: [
      [0, 0],
      [start, 0],
      [start + 10, 100],
      [start + 70, 0],
      [FRAMES, 0],
    ],
  });

export const backgroundAnimation = lottieDocument("transferBackground", FRAMES, [
  ring(fixedBrandBlue, 0, 1),
  ring(fixedBrandBlue, 24, 1),
  ring(fixedBrandBlue, 48, 1),
]);

export const foregroundAnimation = lottieDocument("transferForeground", FRAMES, [
  // There from the first picture on, which is all that reduced motion shows.
  group([circle(12), fill(fixedBrandCobalt)]),
  ring(fixedBrandCobalt, 0, 2),
  ring(fixedBrandBlue, 30, 2),
]);
