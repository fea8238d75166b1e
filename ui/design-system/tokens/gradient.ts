/**
 * Holds ready-made settings for a linear-gradient view as plain objects whose colours, stops and
 * end points can be spread as props. Both tuple types demand at least two entries; the closing
 * `satisfies` checks the presets against them while `as const` keeps the literal values. The types
 * don't tie the number of stops to the number of colours, so edit the two lists together.
 */
type Colors = readonly [string, string, ...string[]];
type Stops = readonly [number, number, ...number[]];
type Point = { readonly x: number; readonly y: number };

export type GradientPreset = { colors: Colors; locations: Stops; start: Point; end: Point };

const LEFT = { x: 0, y: 0.5 };
const RIGHT = { x: 1, y: 0.5 };
const TOP = { x: 0.5, y: 0 };
const BOTTOM = { x: 0.5, y: 1 };

const BLUES = ["#00c9ff", "#009fdb", "#0079b1"] as const;
/**
 * blueGradientBottom swaps start and end as well, so it paints light above dark just as
 * blueGradientTop does; blueGradientRight keeps LEFT to RIGHT and therefore mirrors
 * blueGradientLeft.
 */
const BLUES_REVERSED = ["#0079b1", "#009fdb", "#00c9ff"] as const;
/**
 * The first colour stands at both 0 and 0.5, so the first half stays flat blue and the blend to
 * lime happens in the second.
 */
const BLUE_TO_LIME = {
  colors: ["#009fdb", "#009fdb", "#49eedc", "#91dc00"],
  locations: [0, 0.5, 0.75, 1],
} as const;

/** Presets for a linear-gradient view: `<Gradient {...Gradient.limeGradient} />`. */
export const Gradient = {
  blueToLimeGradient: { ...BLUE_TO_LIME, start: LEFT, end: RIGHT },
  blueGradientTop: { colors: BLUES, locations: [0, 0.5, 1], start: TOP, end: BOTTOM },
  blueGradientBottom: { colors: BLUES_REVERSED, locations: [0, 0.5, 1], start: BOTTOM, end: TOP },
  blueGradientLeft: { colors: BLUES, locations: [0, 0.5, 1], start: LEFT, end: RIGHT },
  blueGradientRight: { colors: BLUES_REVERSED, locations: [0, 0.5, 1], start: LEFT, end: RIGHT },
  limeGradient: { colors: ["#49eedc", "#91dc00"], locations: [0, 1], start: LEFT, end: RIGHT },
  blueToLimeGradientDiagonal: { ...BLUE_TO_LIME, start: { x: 0, y: 0 }, end: { x: 1, y: 1 } },
  scrimGradient: {
    colors: ["#1d232900", "#1d232999", "#1d232999"],
    locations: [0, 0.75, 1],
    start: TOP,
    end: BOTTOM,
  },
  /** The band behind the header. */
  ribbonGradient: {
    colors: ["#0B4A6E", "#016A9C", "#017BB3"],
    locations: [0, 0.6, 1],
    start: { x: 0, y: 0 },
    end: { x: 1, y: 1 },
  },
} as const satisfies Record<string, GradientPreset>;
