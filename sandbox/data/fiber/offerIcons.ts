/*
 * Keeps the icons of the offers as SVG text and links them to their addresses: one function builds
 * the URL from a name, the other finds the drawing for a file name.
 */
import type { GuestCall } from "../../frame/routes";

export const OFFER_ICONS_PATH = "/content/fiber/icons";

const drawn = (shapes: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="32" height="32" viewBox="0 0 32 32">${shapes}</svg>`;

/**
 * The keys become part of the file names, so renaming one changes its URL.
 */
const ICONS = {
  "reward-card-1": drawn(
    `<path fill-rule="evenodd" d="M6 6h20a3 3 0 0 1 3 3v14a3 3 0 0 1-3 3H6a3 3 0 0 1-3-3V9a3 3 0 0 1 3-3Zm0 2a1 1 0 0 0-1 1v14a1 1 0 0 0 1 1h20a1 1 0 0 0 1-1V9a1 1 0 0 0-1-1Zm1 11h7v2H7Zm14-8h2v1.5h2v2h-5v1h3a2 2 0 0 1 0 4.500h-.500V21h-2v-1.500h-2v-2h5v-1h-3a2 2 0 0 1 0-4.500h.500Z"/>`,
  ),
  "piggy-bank": drawn(
    `<path fill-rule="evenodd" d="M13 8h7l4-2v4.500a8 8 0 0 1 2.300 3.500H29v6h-3a8 8 0 0 1-2 2.500V27h-5v-2h-5v2H9v-3.500A8.500 8.500 0 0 1 13 8Zm0 2a6.500 6.500 0 0 0-2.600 12.300l.600.300V25h1v-2h9v2h1v-3.400a6 6 0 0 0 2.400-3.600H27v-2h-2.200A6 6 0 0 0 22 11.600V9.300L20.500 10Zm8 4a1.200 1.200 0 1 1 0 2.400 1.200 1.200 0 0 1 0-2.400Z"/>`,
  ),
};

/**
 * Taken from the keys, so an icon that is not drawn cannot be asked for.
 */
type OfferIcon = keyof typeof ICONS;

export const offerIconUrl = ({ site }: Pick<GuestCall, "site">, name: OfferIcon) =>
  `${site}${OFFER_ICONS_PATH}/functional-icon_${name}_32.svg`;

/**
 * The pattern must stay equal to the one in `offerIconUrl`. A file that matches none gives
 * undefined.
 */
export const offerIconOf = (file = "") =>
  Object.entries(ICONS).find(([name]) => file === `functional-icon_${name}_32.svg`)?.[1];
