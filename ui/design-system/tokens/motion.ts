/** Control points (x1, y1, x2, y2) of cubic Bézier curves. */
export const Ease = {
  easeLinear: [0, 0, 1, 1],
  easeEfficient: [0.2, 0.1, 0, 1],
  easeSupportive: [0.45, 0.05, 0.2, 0.95],
} as const;

/** Durations (`dur…`) and delays (`del…`) in milliseconds. */
export const Motion = {
  dur100: 100,
  dur200: 200,
  dur300: 300,
  dur400: 400,
  dur500: 500,
  dur650: 650,
  dur800: 800,
  dur1000: 1000,
  del100: 100,
  del150: 150,
  del200: 200,
  del250: 250,
  del300: 300,
  del350: 350,
  del400: 400,
  del450: 450,
  del500: 500,
  del550: 550,
  del600: 600,
} as const;

export const SCROLL_EVENT_THROTTLE = 20;
