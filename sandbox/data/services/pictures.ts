/**
 * Holds the services page's drawings as complete SVG documents and builds the addresses that lead
 * to them. A drawing's key doubles as its file name, so renaming a key changes its address as
 * well.
 */
export const SERVICE_PICTURES_PATH = "/content/services";

/**
 * Shapes must be drawn on a grid of 128 by 128, as the viewBox cuts the picture there.
 */
const drawing = (shapes: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="128" height="128" viewBox="0 0 128 128">${shapes}</svg>`;

/** On a clear square that suits light and dark pages. */
export const servicePictures = {
  gateway: drawing(
    `<ellipse cx="64" cy="108" rx="30" ry="4" fill="#0B4A6B" opacity=".2"/><rect x="40" y="22" width="48" height="86" rx="16" fill="#F7FAFC" stroke="#8FA2AD" stroke-width="2"/><path d="M54 80h20M54 88h20M54 96h20" stroke="#B9C7CF" stroke-width="3" stroke-linecap="round"/><circle cx="64" cy="46" r="7" fill="none" stroke="#0079B1" stroke-width="3"/>`,
  ),
  smartHome: drawing(
    `<path d="M28 62 64 32l36 30v38a6 6 0 0 1-6 6H34a6 6 0 0 1-6-6Z" fill="#F7FAFC" stroke="#8FA2AD" stroke-width="2" stroke-linejoin="round"/><path d="M20 66 64 28l44 38" fill="none" stroke="#0079B1" stroke-width="6" stroke-linecap="round" stroke-linejoin="round"/><path d="M47 74a24 24 0 0 1 34 0M55 82a13 13 0 0 1 18 0" fill="none" stroke="#0079B1" stroke-width="4" stroke-linecap="round"/><circle cx="64" cy="92" r="4.500" fill="#22C3A6"/>`,
  ),
};

/**
 * The name "gateway" gives the site followed by "/content/services/gateway.svg".
 */
export const servicePictureUrl = ({ site }: { site: string }, name: keyof typeof servicePictures) =>
  `${site}${SERVICE_PICTURES_PATH}/${name}.svg`;
