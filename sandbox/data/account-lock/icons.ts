/**
 * Holds small SVG pictures in memory, keyed by file name, and builds the addresses that ask for
 * them. Both the keys and the addresses take the file name from one function, so they can't drift
 * apart.
 */
export const LOCK_ICONS_PATH = "/content/account-lock";

/** Lines on a grid of 32. */
const DRAWINGS = {
  "mobile-security": "M16 4 5 7v8c0 8 7 12 11 13 4-1 11-5 11-13V7ZM11.5 16l3 3 6-6",
  bill: "M7 4h18v24l-4.5-2.5L16 28l-4.5-2.5L7 28ZM12 11h8M12 17h8",
  "person-check": "M13 5a6 6 0 1 0 0 12 6 6 0 0 0 0-12ZM3 26c2-4 6-6 10-6s8 2 10 6M23 15l2.5 2.5L30 13",
  "address-book":
    "M7 4h20v24H7ZM4 10h3M4 16h3M4 22h3M17 10a3.5 3.5 0 1 0 0 7 3.5 3.5 0 0 0 0-7ZM11.5 23c1-4 10-4 11 0",
};
/**
 * Follows the keys of the drawings: a new drawing widens this type and the map together.
 */
export type LockIcon = keyof typeof DRAWINGS;

/**
 * For example, `bill` becomes `functional-icon_bill_32.svg`.
 */
const fileOf = (name: string) => `functional-icon_${name}_32.svg`;

/** In a blue that shows on light and dark pages. */
export const lockIcons = new Map(
  Object.entries(DRAWINGS).map(([name, path]) => [
    fileOf(name),
    `<svg xmlns="http://www.w3.org/2000/svg" width="32" height="32" viewBox="0 0 32 32"><path d="${path}" fill="none" stroke="#0089C4" stroke-width="2" stroke-linecap="round" stroke-linejoin="round"/></svg>`,
  ]),
);

export const lockIconUrl = ({ site }: { site: string }, name: LockIcon) =>
  `${site}${LOCK_ICONS_PATH}/${fileOf(name)}`;
