/** A value that stays, or one that moves through frames: `[[0, 0], [30, 100]]`. */
type Track = number | readonly (readonly [frame: number, value: number])[];

const EASE_IN_OUT = { i: { x: [0.2], y: [0.95] }, o: { x: [0.45], y: [0.05] } };

const property = (track: Track) =>
  typeof track === "number"
    ? { a: 0, k: track }
    : { a: 1, k: track.map(([t, value]) => ({ t, s: [value], ...EASE_IN_OUT })) };

/** The same for both axes. */
const scaleProperty = (track: Track) =>
  typeof track === "number"
    ? { a: 0, k: [track, track] }
    : { a: 1, k: track.map(([t, value]) => ({ t, s: [value, value], ...EASE_IN_OUT })) };

function paint(hex: string) {
  const [red, green, blue, alpha = 255] = (hex.match(/[\da-f]{2}/gi) ?? []).map((pair) =>
    Number.parseInt(pair, 16),
  );
  return { c: { a: 0, k: [red! / 255, green! / 255, blue! / 255, 1] }, o: { a: 0, k: (alpha / 255) * 100 } };
}

export const circle = (diameter: number) => ({
  ty: "el",
  p: { a: 0, k: [0, 0] },
  s: { a: 0, k: [diameter, diameter] },
});

export const line = (...points: [x: number, y: number][]) => ({
  ty: "sh",
  ks: { a: 0, k: { c: false, v: points, i: points.map(() => [0, 0]), o: points.map(() => [0, 0]) } },
});

export const stroke = (hex: string, width: number) => ({
  ty: "st",
  ...paint(hex),
  w: { a: 0, k: width },
  lc: 2,
  lj: 2,
});

export const fill = (hex: string) => ({ ty: "fl", ...paint(hex), r: 1 });

/** Shows only the stretch of a line between two shares of its length, 0 to 100. */
export const trim = (start: Track, end: Track) => ({
  ty: "tm",
  s: property(start),
  e: property(end),
  o: { a: 0, k: 0 },
  m: 1,
});

type Motion = { rotation?: Track; scale?: Track; opacity?: Track };

/** Shapes that are painted and moved together. */
export const group = (shapes: object[], { rotation = 0, scale = 100, opacity = 100 }: Motion = {}) => ({
  ty: "gr",
  it: [
    ...shapes,
    {
      ty: "tr",
      p: { a: 0, k: [0, 0] },
      a: { a: 0, k: [0, 0] },
      s: scaleProperty(scale),
      r: property(rotation),
      o: property(opacity),
    },
  ],
});

/** A Lottie document of 48 by 48 points and 60 frames a second; its shapes lie around the centre. */
export const lottieDocument = (name: string, frames: number, groups: object[]) => ({
  v: "5.7.0",
  nm: name,
  fr: 60,
  ip: 0,
  op: frames,
  w: 48,
  h: 48,
  ddd: 0,
  assets: [],
  layers: [
    {
      ty: 4,
      nm: name,
      ind: 1,
      ddd: 0,
      sr: 1,
      ao: 0,
      bm: 0,
      ip: 0,
      op: frames,
      st: 0,
      ks: {
        o: { a: 0, k: 100 },
        r: { a: 0, k: 0 },
        p: { a: 0, k: [24, 24, 0] },
        a: { a: 0, k: [0, 0, 0] },
        s: { a: 0, k: [100, 100, 100] },
      },
      shapes: groups,
    },
  ],
});

/** An animation's last picture: one that builds up from nothing shows nothing else to those who want no motion. */
export const lastPictureOf = (animation: ReturnType<typeof lottieDocument>) => ({
  ...animation,
  ip: animation.op - 1,
});
