import { AssistantColors, ColorRGB } from "@quarvel/features/call-assistant/names";
import { circle, fill, group, line, lottieDocument, stroke, trim } from "@quarvel/ui/design-system/animation";
import { LightColor } from "@quarvel/ui/design-system/tokens";

const FRAMES = 120;
const INK = LightColor.fixedBrandCobalt;

const halo = (color: string) =>
  group([circle(46), fill(`${color}55`)], {
    scale: [
      [0, 86],
      [60, 100],
      [FRAMES, 86],
    ],
  });

/** A bar that grows from its middle and shrinks again, as a voice does. */
const bar = (x: number, height: number, start: number) =>
  group([
    line([x, -height], [x, height]),
    trim(
      [
        [0, 30],
        [start, 30],
        [start + 20, 0],
        [start + 45, 34],
        [start + 65, 12],
        [FRAMES, 30],
      ],
      [
        [0, 70],
        [start, 70],
        [start + 20, 100],
        [start + 45, 66],
        [start + 65, 88],
        [FRAMES, 70],
      ],
    ),
    stroke(INK, 2.4),
  ]);

const figureIn = (color: string) =>
  lottieDocument("assistant", FRAMES, [
    bar(-9, 4, 0),
    bar(-4.5, 8, 12),
    bar(0, 10, 24),
    bar(4.5, 8, 36),
    bar(9, 4, 48),
    group([circle(38), fill(color)]),
    halo(color),
  ]);

export const blueAssistantAnimation = figureIn(ColorRGB.CYAN);
export const lavenderAssistantAnimation = figureIn(ColorRGB.BLUE);
export const pinkAssistantAnimation = figureIn(ColorRGB.PINK);
export const salmonAssistantAnimation = figureIn(ColorRGB.CORAL);
export const greenAssistantAnimation = figureIn(ColorRGB.GREEN);
export const yellowAssistantAnimation = figureIn(ColorRGB.YELLOW);

const ANIMATIONS = new Map<string | undefined, object>([
  [AssistantColors.CYAN, blueAssistantAnimation],
  [AssistantColors.BLUE, lavenderAssistantAnimation],
  [AssistantColors.PINK, pinkAssistantAnimation],
  [AssistantColors.CORAL, salmonAssistantAnimation],
  [AssistantColors.GREEN, greenAssistantAnimation],
  [AssistantColors.YELLOW, yellowAssistantAnimation],
]);

/** A colour that the app does not know is the first one. */
export const getColoredAssistantAnimation = (colorName?: string): object =>
  ANIMATIONS.get(colorName) ?? blueAssistantAnimation;
