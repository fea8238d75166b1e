/**
 * Draws a shop front as SVG text for each look in FRONTS, once, when the module loads. The names
 * in FRONTS also make up the StoreFront type and the file names in the stores' picture URLs, so
 * renaming a look changes all three.
 */
export const STORE_PICTURES_PATH = "/content/stores";

const FRONTS = {
  brick: { sky: "#CDE9F7", wall: "#C9785F", sign: "#0B4A6E", awnings: ["#0079B1", "#F7FAFC"] },
  glass: { sky: "#FDE3CE", wall: "#8FC9E4", sign: "#13232D", awnings: ["#3FE8D6", "#E4FAF5"] },
  wood: { sky: "#E4FAF5", wall: "#B98A5F", sign: "#0B4A6E", awnings: ["#F2C96B", "#F7FAFC"] },
  stone: { sky: "#DCE6EC", wall: "#B9C7CF", sign: "#0079B1", awnings: ["#0B4A6E", "#A5DFF7"] },
};
export type StoreFront = keyof typeof FRONTS;

/**
 * Twelve stripes of 32 run from x 48 to 432, within the wall's 36 to 444, and hang from y 132,
 * where the sign ends.
 */
const stripes = (colors: string[]) =>
  Array.from(
    { length: 12 },
    (_, index) =>
      `<path d="M${index * 32 + 48} 132h32v22a16 16 0 0 1-32 0Z" fill="${colors[index % colors.length]}"/>`,
  ).join("");

/** A shop front seen from across the street. */
function front({ sky, wall, sign, awnings }: (typeof FRONTS)[StoreFront]): string {
  // SVG paints in order, so the stripes come last: they reach down to y 170 and cover the tops of
  // the window and door, which start at 150.
  return `<svg xmlns="http://www.w3.org/2000/svg" width="480" height="320" viewBox="0 0 480 320" preserveAspectRatio="xMidYMid slice">
<rect width="480" height="320" fill="${sky}"/><rect y="276" width="480" height="44" fill="#8FA2AD"/>
<rect x="36" y="52" width="408" height="228" rx="6" fill="${wall}"/><rect x="36" y="72" width="408" height="60" fill="${sign}"/>
<circle cx="240" cy="102" r="17" fill="none" stroke="#3FE8D6" stroke-width="7"/><path d="m246 108 14 14" stroke="#3FE8D6" stroke-width="7" stroke-linecap="round"/>
<rect x="60" y="150" width="216" height="104" rx="4" fill="#F7FAFC" opacity=".9"/><rect x="300" y="150" width="104" height="130" rx="4" fill="#0B4A6E"/>
<path d="M352 150v130M340 212v22M364 212v22" stroke="#F7FAFC" stroke-width="4" stroke-linecap="round"/>
<path d="M86 176h30v58H86zM138 176h30v58h-30zM190 176h60v40h-60z" fill="${sign}" opacity=".75"/>${stripes(awnings)}</svg>`;
}

export const storeFronts = Object.fromEntries(
  Object.entries(FRONTS).map(([name, look]) => [name, front(look)]),
) as Record<StoreFront, string>;
