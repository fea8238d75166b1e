/**
 * Draws the mark as SVG text, three coloured strands beside the name, and holds its path.
 */
export const FIBER_MARK_PATH = "/content/fiber/mark.svg";

/**
 * Bends from (x, 32) to a dot at (x + 6, y): `strand(6, 12, …)` ends at (12, 12).
 */
const strand = (x: number, y: number, color: string) =>
  `<path d="M${x} 32Q${x} ${y + 10} ${x + 6} ${y}" fill="none" stroke="${color}" stroke-width="3" stroke-linecap="round"/><circle cx="${x + 6}" cy="${y}" r="3.5" fill="${color}"/>`;

/** The product's name, to stand over films. */
export const fiberMark = `<svg xmlns="http://www.w3.org/2000/svg" width="191" height="36" viewBox="0 0 191 36">${strand(6, 12, "#49EEDC")}${strand(13, 6, "#fff")}${strand(20, 14, "#00C9FF")}<text x="40" y="26" font-family="Geist, sans-serif" font-size="21" font-weight="700" fill="#fff">Quarvel Fiber</text></svg>`;
