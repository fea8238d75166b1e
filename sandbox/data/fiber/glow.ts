/**
 * Describes a ring that grows from 20 to 160 percent of its size while it lights up and fades,
 * with the path it goes by. At 30 frames a second, its 60 frames last two seconds.
 */
export const FIBER_GLOW_PATH = "/content/fiber/glow.json";

/**
 * A property that does not change: Lottie marks it with `a: 0`.
 */
const still = (k: number | number[]) => ({ a: 0, k });
/**
 * An animated property, from pairs of frame and value. Each keyframe gets the same easing, and
 * frames must be in ascending order.
 */
const keys = (...frames: [frame: number, value: number[]][]) => ({
  a: 1,
  k: frames.map(([t, s]) => ({ t, s, i: { x: [0.5], y: [1] }, o: { x: [0.5], y: [0] } })),
});

/** A ring of light that opens over a film, as a Lottie animation. */
export const fiberGlow = {
  v: "5.7.0",
  fr: 30,
  ip: 0,
  op: 60,
  w: 320,
  h: 240,
  layers: [
    {
      ty: 4,
      ip: 0,
      op: 60,
      st: 0,
      ks: {
        o: keys([0, [0]], [12, [60]], [60, [0]]),
        r: still(0),
        p: still([160, 120, 0]),
        a: still([0, 0, 0]),
        s: keys([0, [20, 20, 100]], [60, [160, 160, 100]]),
      },
      shapes: [
        {
          ty: "gr",
          it: [
            { ty: "el", p: still([0, 0]), s: still([120, 120]) },
            { ty: "st", c: still([0.29, 0.93, 0.86, 1]), o: still(100), w: still(4), lc: 2, lj: 2 },
            {
              ty: "tr",
              p: still([0, 0]),
              a: still([0, 0]),
              s: still([100, 100]),
              r: still(0),
              o: still(100),
            },
          ],
        },
      ],
    },
  ],
};
