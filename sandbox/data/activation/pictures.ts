/*
 * Holds the drawings of the setup screens as SVG text and builds the addresses under which the
 * cards refer to them. The shapes are assembled from shared strings for outline and vents, so that
 * the devices look alike. Cards carry only the address from pictureUrl, never the drawing itself.
 */
import { servicePictures } from "../services/pictures";

/**
 * The video of the welcome step is addressed under this path too, so a change here moves it along
 * with the pictures.
 */
export const ACTIVATION_MEDIA_PATH = "/content/activation";

/**
 * Shapes are placed in units of a 128 by 128 square, and what lies outside it is cut off.
 */
const drawing = (shapes: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="128" height="128" viewBox="0 0 128 128">${shapes}</svg>`;

/**
 * This is a run of attributes, not a shape, and has to be put inside a tag.
 */
const CASE = 'fill="#F7FAFC" stroke="#8FA2AD" stroke-width="2"';
const VENTS = 'stroke="#B9C7CF" stroke-width="3" stroke-linecap="round"';

/**
 * The plug comes after the cord and so covers its upper end: the cord starts at y 72, while both
 * plugs reach down to 60 + 16 = 54 + 22 = 76.
 */
const cable = (color: string, plug: string) =>
  drawing(
    `<path d="M64 72v14c0 22-26 10-34 30" fill="none" stroke="${color}" stroke-width="7" stroke-linecap="round"/>${plug}`,
  );

/** On a clear square that suits light and dark pages. */
export const activationPictures = {
  gateway: servicePictures.gateway,
  extender: drawing(
    `<ellipse cx="64" cy="100" rx="30" ry="4" fill="#0B4A6B" opacity=".2"/><rect x="38" y="36" width="52" height="64" rx="18" ${CASE}/><path d="M52 62a17 17 0 0 1 24 0M58 69a8 8 0 0 1 12 0" fill="none" stroke="#0079B1" stroke-width="3" stroke-linecap="round"/><circle cx="64" cy="86" r="3" fill="#22C3A6"/>`,
  ),
  terminal: drawing(
    `<path d="M56 96v16" stroke="#1FA35B" stroke-width="4" stroke-linecap="round"/><path d="M72 96v16" stroke="#E8B93A" stroke-width="4" stroke-linecap="round"/><rect x="36" y="20" width="56" height="78" rx="10" ${CASE}/><path d="M50 42h.1m14 0h.1m14 0h.1" stroke="#22C3A6" stroke-width="6" stroke-linecap="round"/><path d="M52 72h24M52 80h24" ${VENTS}/>`,
  ),
  label: drawing(
    `<rect x="10" y="30" width="108" height="68" rx="8" ${CASE}/><path d="M22 42v16m5-16v16m7-16v16m4-16v16m8-16v16m5-16v16m7-16v16" stroke="#0B4A6B" stroke-width="2.500"/><path d="M74 45h32M74 55h22" ${VENTS}/><rect x="17" y="68" width="94" height="22" rx="5" fill="#DDEFF8" stroke="#0079B1" stroke-width="2"/><text x="64" y="83" text-anchor="middle" font-family="monospace" font-size="9" fill="#0B4A6B">S/N Q0000000000</text>`,
  ),
  notice: drawing(
    `<circle cx="64" cy="64" r="60" fill="#EA712F"/><path d="M64 34v36m0 22v.1" stroke="#FFFFFF" stroke-width="13" stroke-linecap="round"/>`,
  ),
  fiber: cable(
    "#1FA35B",
    `<rect x="60" y="12" width="8" height="16" rx="2" ${CASE}/><rect x="50" y="26" width="28" height="36" rx="4" fill="#1FA35B"/><rect x="56" y="60" width="16" height="16" rx="3" fill="#167A44"/>`,
  ),
  ethernet: cable(
    "#E8B93A",
    `<rect x="46" y="16" width="36" height="40" rx="4" ${CASE}/><path d="M54 22v12m7-12v12m6-12v12m7-12v12" stroke="#E8B93A" stroke-width="3"/><rect x="50" y="54" width="28" height="22" rx="5" fill="#C99A1E"/>`,
  ),
};

/**
 * The type of the name admits only the keys above, so a misspelt picture fails to compile.
 */
export const pictureUrl = ({ site }: { site: string }, name: keyof typeof activationPictures) =>
  `${site}${ACTIVATION_MEDIA_PATH}/${name}.svg`;
