import { png } from "../../frame/png";

const SIDE = 96;
const BRAND_BLUE = [0, 159, 219];

/** Clear but for a blue glow, which rises from a point of the lower edge. */
const glow = (across: number, strongest: number): Buffer =>
  png(SIDE, SIDE, (x, y) => {
    const nearness = Math.max(0, 1 - Math.hypot((x / SIDE - across) * 2, 1 - y / SIDE));
    return [...BRAND_BLUE, Math.round(strongest * nearness)];
  });

/** The grounds of the welcome page's trial cards, by file name. The glow stands behind the phone. */
export function trialBackground(file: string): Buffer | undefined {
  const [found, size, dark] = /^try_card(_small|_200)?(_dark)?@2x\.png$/.exec(file) ?? [];
  return found ? glow(size === "_200" ? 0.5 : 0.85, dark ? 70 : 40) : undefined;
}
