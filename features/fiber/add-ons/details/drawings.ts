// Without colours of their own: whoever draws them gives one.

/** A quarter of a ring that opens upwards. */
function band(radius: number): string {
  // The arc ends at 45 degrees on both sides, where the horizontal and vertical distances from the
  // centre are equal: radius 19.8 gives 14.00, and the inner edge, 2 less, gives 12.59.
  const [outer, inner] = [radius, radius - 2].map((length) => (length * Math.SQRT1_2).toFixed(2));
  // The centre is at (48, 73), so a distance of 14 puts the ends at 34 and 62, both at height 59.
  const [left, right] = [48 - Number(outer), 48 + Number(outer)];
  return `<path class="svg-accent" d="M${left} ${73 - Number(outer)}A${radius} ${radius} 0 0 1 ${right} ${73 - Number(outer)}L${48 + Number(inner)} ${73 - Number(inner)}A${radius - 2} ${radius - 2} 0 0 0 ${48 - Number(inner)} ${73 - Number(inner)}Z"/>`;
}

/**
 * The small ring shares the bands' centre and their thickness of 2. The even-odd rule cuts the
 * circle of radius 4 out of the one of radius 6.
 */
export const fiberLumaroProDetailsDefaultWifiSvgXml = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 96 96">${[19.8, 37.6, 54.8].map(band).join("")}<path class="svg-base" fill-rule="evenodd" d="M42 73a6 6 0 1 0 12 0a6 6 0 1 0-12 0ZM44 73a4 4 0 1 0 8 0a4 4 0 1 0-8 0Z"/></svg>`;

/**
 * By the even-odd rule the inner circle becomes a hole, and the tick within it is filled again.
 */
export const fiberLumaroProDetailsDefaultOfferIconItemFallbackSvgXml = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 32 32"><path class="svg-base" fill-rule="evenodd" d="M1 16a15 15 0 1 0 30 0a15 15 0 1 0-30 0ZM3 16a13 13 0 1 0 26 0a13 13 0 1 0-26 0ZM9 16.4 10.4 15l3.8 3.8L21.6 11.4 23 12.8 14.2 21.6Z"/></svg>`;
