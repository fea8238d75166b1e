import { circle, fill, group, line, lottieDocument, stroke, trim } from "@quarvel/ui/design-system/animation";
import { LightColor } from "@quarvel/ui/design-system/tokens";

const { fixedBrandBlue, fixedBrandBlue100, fixedBrandCobalt, fixedGraysWhite, surfaceSuccess } = LightColor;
const FRAMES = 180;

/** A line that is written from its start, and stays until the animation begins anew. */
const written = (y: number, length: number, color: string, start: number) =>
  group([
    line([-12, y], [-12 + length, y]),
    trim(0, [
      [0, 0],
      [start, 0],
      [start + 24, 100],
      [FRAMES, 100],
    ]),
    stroke(color, 2.4),
  ]);

const disc = group([circle(44), fill(fixedBrandBlue100)]);

/** A report that fills up, line by line. */
export const reportAnimation = lottieDocument("report", FRAMES, [
  written(-9, 24, fixedBrandCobalt, 6),
  written(-3, 16, fixedBrandBlue, 30),
  written(3, 21, fixedBrandBlue, 54),
  written(9, 12, fixedBrandBlue, 78),
  disc,
]);

/** A switch-on: a ring closes, and a tick is set. */
export const activationAnimation = lottieDocument("activation", FRAMES, [
  group([
    line([-7, 0], [-2, 5], [8, -6]),
    trim(0, [
      [0, 0],
      [50, 0],
      [74, 100],
      [FRAMES, 100],
    ]),
    stroke(fixedGraysWhite, 3.4),
  ]),
  group([circle(30), fill(surfaceSuccess)], {
    scale: [
      [0, 0],
      [20, 0],
      [50, 100],
      [FRAMES, 100],
    ],
  }),
  disc,
]);
