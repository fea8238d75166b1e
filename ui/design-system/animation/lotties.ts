/*
 * Builds the Lottie animations in code from circles, lines, strokes and fills, so that their
 * colours come from the design tokens. The keyframes are pairs of a time and a value, and the
 * times run up to the length given to the document. The table at the end is filled once, when the
 * module loads, while the spinner is also a function that callers use for a colour of their own.
 */
import { DarkColor, LightColor } from "@quarvel/ui/design-system/tokens";
import { circle, fill, group, line, lottieDocument, stroke, trim } from "./lottieDocument";

/**
 * Read once at load from the light palette, so the built-in animations keep these colours when the
 * theme changes.
 */
const { colorWhite, fixedSurfaceActive, fixedBrandBlue, colorBrandMint, surfaceSuccess } = LightColor;

/** An arc that runs round a faint ring. */
export const spinner = (color: string) =>
  lottieDocument("spinner", 60, [
    group(
      [
        circle(38),
        trim(
          [
            [0, 0],
            [60, 8],
          ],
          [
            [0, 28],
            [30, 60],
            [60, 36],
          ],
        ),
        stroke(color, 5),
      ],
      {
        rotation: [
          [0, 0],
          [60, 360],
        ],
      },
    ),
    group([circle(38), stroke(`${color.slice(0, 7)}33`, 5)]),
  ]);

/** Three soft rings that breathe one after the other. */
const aura = (name: string, inner: string, outer: string) => {
  // Each ring rests, swells for 45, shrinks for 45 and rests again. With start 20 it peaks at 65
  // and is back at 110. It ends in the state it began in, so a repeat shows no jump. A start above
  // 60 would push the last swell past 150.
  const ring = (diameter: number, color: string, start: number) =>
    group([circle(diameter), fill(color)], {
      scale: [
        [0, 84],
        [start, 84],
        [start + 45, 100],
        [start + 90, 84],
        [150, 84],
      ],
      opacity: [
        [0, 40],
        [start, 40],
        [start + 45, 100],
        [start + 90, 40],
        [150, 40],
      ],
    });
  // The two added hex digits are an alpha, 66 for 40% and 33 for 20%, so the outer colour must
  // come as six digits without an alpha.
  return lottieDocument(name, 150, [
    ring(16, inner, 0),
    ring(30, `${outer}66`, 20),
    ring(44, `${outer}33`, 40),
  ]);
};

/**
 * Y grows downwards: a short stroke falls from the left to (-3, 7), then a long one climbs to the
 * right.
 */
const CHECK: [number, number][] = [
  [-9, 1],
  [-3, 7],
  [9, -6],
];

/**
 * The ring closes at 30 of 60. Its quarter turn back makes it start at the top instead of at the
 * right.
 */
const signInRing = (name: string, color: string, signs: object[]) =>
  lottieDocument(name, 60, [
    ...signs,
    group(
      [
        circle(40),
        trim(0, [
          [0, 0],
          [30, 100],
        ]),
        stroke(color, 3),
      ],
      { rotation: -90 },
    ),
  ]);

/**
 * The line stays hidden until its start and is complete 20 later, so start + 20 has to fit in the
 * document: the second stroke of the cross runs from 35 to 55 of 60.
 */
const drawn = (points: [number, number][], color: string, start: number, width = 3) =>
  group([
    line(...points),
    trim(0, [
      [0, 0],
      [start, 0],
      [start + 20, 100],
    ]),
    stroke(color, width),
  ]);

/** The animations that are built in. */
export const lotties = {
  auralisBlue: aura("auralisBlue", fixedBrandBlue, colorBrandMint),
  auralisWhite: aura("auralisWhite", colorWhite, colorWhite),
  checkmark: lottieDocument("checkmark", 40, [drawn(CHECK, surfaceSuccess, 4, 4)]),
  spinfinityBlue: spinner(fixedSurfaceActive),
  spinfinityWhite: spinner(colorWhite),
  failCircle: signInRing("failCircle", DarkColor.colorFuncRed600, [
    drawn(
      [
        [-7, -7],
        [7, 7],
      ],
      DarkColor.colorFuncRed600,
      25,
    ),
    drawn(
      [
        [7, -7],
        [-7, 7],
      ],
      DarkColor.colorFuncRed600,
      35,
    ),
  ]),
  successCircle: signInRing("successCircle", surfaceSuccess, [drawn(CHECK, surfaceSuccess, 25)]),
};
