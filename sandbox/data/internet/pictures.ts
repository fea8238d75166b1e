/*
 * Draws the internet pictures as SVG text and gives the address of each. Small shapes are built
 * once as strings, then moved into place and joined into whole pictures. Everything is put
 * together while the module loads, so the helpers and shapes must stand above whatever uses them.
 */
import { servicePictures } from "../services/pictures";

export const INTERNET_PICTURES_PATH = "/content/internet";

const svg = (width: number, height: number, shapes: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${shapes}</svg>`;

/**
 * Bare attributes, not an element: they go inside the tag of a shape to give it the common fill
 * and outline.
 */
const CASE = `fill="#F7FAFC" stroke="#8FA2AD" stroke-width="2" stroke-linejoin="round"`;
const line = (path: string, color: string, width = 5) =>
  `<path d="${path}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;
/**
 * Shapes keep their own coordinates and are shifted as a group, which lets one drawing serve
 * several pictures.
 */
const at = (x: number, y: number, shapes: string) => `<g transform="translate(${x} ${y})">${shapes}</g>`;

const GROUND = `<circle cx="160" cy="100" r="84" fill="#0079B1" opacity=".35"/>`;
const EXTENDER = `<rect x="38" y="46" width="52" height="58" rx="20" ${CASE}/><circle cx="64" cy="68" r="4" fill="#22C3A6"/>${line("M55 86h18M55 93h18", "#B9C7CF", 3)}${line("M52 34a18 18 0 0 1 24 0", "#0079B1", 3)}`;
const PHONE = `<rect width="56" height="108" rx="12" ${CASE}/><rect x="6" y="8" width="44" height="92" rx="7" fill="#DFF1FA"/>${line("M16 66v-6M24 66V54M32 66V48M40 66V42", "#0079B1", 4)}`;
const HOUSE = `<path d="M8 56 56 14l48 42v50a6 6 0 0 1-6 6H14a6 6 0 0 1-6-6Z" ${CASE}/>${line("M36 68a28 28 0 0 1 40 0M45 78a15 15 0 0 1 22 0", "#0079B1")}<circle cx="56" cy="90" r="5" fill="#22C3A6"/>`;
const WAVES = line("M0 14a14 14 0 0 1 0 20M14 4a28 28 0 0 1 0 40", "#22C3A6");
/**
 * Drawn around the origin, so the offset given to at is the centre of the badge.
 */
const TICK = `<circle r="22" fill="#22C3A6"/>${line("m-10 0 7 7 13-14", "#0B4A6B")}`;

/**
 * Later shapes cover earlier ones. In parcel the extender moves up by 18, so its body runs from 28
 * to 86; the box is painted after it from 72 down and hides the lower part, as if the extender sat
 * inside.
 */
export const internetPictures = {
  gateway: servicePictures.gateway,
  extender: svg(
    128,
    128,
    `<ellipse cx="64" cy="106" rx="30" ry="4" fill="#0B4A6B" opacity=".2"/>${EXTENDER}`,
  ),
  backup: svg(
    320,
    200,
    `<circle cx="160" cy="100" r="96" fill="#0079B1" opacity=".35"/>${at(48, 48, PHONE)}${at(122, 78, WAVES)}${at(164, 44, HOUSE)}`,
  ),
  automatic: svg(320, 200, GROUND + at(104, 40, HOUSE) + at(214, 142, TICK)),
  pocket: svg(320, 200, GROUND + at(122, 46, PHONE) + at(194, 76, WAVES)),
  parcel: svg(
    240,
    150,
    `<ellipse cx="120" cy="140" rx="70" ry="5" fill="#0B4A6B" opacity=".2"/>${at(56, -18, EXTENDER)}<path d="M68 72h104v60a6 6 0 0 1-6 6H74a6 6 0 0 1-6-6Z" fill="#E9C99B"/><path d="m68 72-20 22h20ZM172 72l20 22h-20Z" fill="#D4AC72"/>${line("M138 108h-34m10-10-10 10 10 10", "#0B4A6B", 4)}`,
  ),
};

/**
 * The key in internetPictures doubles as the file name, so renaming a key changes the address too.
 */
export const internetPictureUrl = ({ site }: { site: string }, name: keyof typeof internetPictures) =>
  `${site}${INTERNET_PICTURES_PATH}/${name}.svg`;
