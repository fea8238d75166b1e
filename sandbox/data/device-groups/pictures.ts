/**
 * Holds the pictures for device groups as SVG text, keyed group01 to group12, and builds the URLs
 * that point to them. The keys name both the drawings and the files in the URLs, so a drawing
 * added to the record gets its URL with no further change, and a renamed key changes its URL too.
 */
export const GROUP_PICTURES_PATH = "/content/device-groups";

/**
 * These are whole fill attributes, ready to stand inside a shape's tag. They override the
 * near-white fill that the g element in drawing hands down, so a shape without one stays
 * near-white.
 */
const BLUE = `fill="#7FD3F2"`;
const MINT = `fill="#8FF0E4"`;
const SUN = `fill="#FFD37A"`;

/**
 * Wraps the shapes in a canvas of 96 by 96 and one g element whose fill and outline they inherit.
 * Later shapes are painted over earlier ones, so their order counts: in group01 the front of the
 * sofa covers the lower part of its back.
 */
const drawing = (shapes: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="96" height="96" viewBox="0 0 96 96"><g fill="#F7FAFC" stroke="#0079B1" stroke-width="2.5" stroke-linecap="round" stroke-linejoin="round">${shapes}</g></svg>`;

/** Sofa, house, game pad, laptop, family, book, bed, bulb, camera, music, plant and paw. */
export const groupPictures: Record<string, string> = {
  group01: drawing(
    `<path d="M26 68v6M70 68v6"/><rect x="23" y="26" width="50" height="32" rx="9" ${BLUE}/><path d="M48 26v28"/><path d="M14 49a7 7 0 0 1 14 0v5h40v-5a7 7 0 0 1 14 0v13a6 6 0 0 1-6 6H20a6 6 0 0 1-6-6Z"/>`,
  ),
  group02: drawing(
    `<path d="M24 46h48v26a4 4 0 0 1-4 4H28a4 4 0 0 1-4-4Z"/><path d="M15 46 48 18l33 28Z" ${BLUE}/><path d="M41 76V61a7 7 0 0 1 14 0v15Z" ${SUN}/>`,
  ),
  group03: drawing(
    `<path d="M31 29h34c8 0 12 6 14 14l4 17c2 10-10 14-16 6l-6-7H35l-6 7c-6 8-18 4-16-6l4-17c2-8 6-14 14-14Z" ${BLUE}/><path d="M27 44h12M33 38v12"/><circle cx="59" cy="47" r="3.5"/><circle cx="68" cy="41" r="3.5" ${SUN}/>`,
  ),
  group04: drawing(
    `<rect x="21" y="25" width="54" height="38" rx="5" ${MINT}/><path d="M13 63h70v3a6 6 0 0 1-6 6H19a6 6 0 0 1-6-6ZM42 33h12"/>`,
  ),
  group05: drawing(
    `<circle cx="36" cy="32" r="11"/><path d="M15 74c0-16 8-25 21-25s21 9 21 25Z" ${BLUE}/><circle cx="65" cy="45" r="8"/><path d="M49 74c0-10 6-16 16-16s16 6 16 16Z" ${SUN}/>`,
  ),
  group06: drawing(
    `<path d="M48 32c-8-7-20-8-32-6v41c12-2 24-1 32 6Z"/><path d="M48 32c8-7 20-8 32-6v41c-12-2-24-1-32 6Z" ${BLUE}/><path d="m25 38 14 3M25 49l14 3"/>`,
  ),
  group07: drawing(
    `<rect x="20" y="41" width="18" height="11" rx="5"/><path d="M38 43h32a10 10 0 0 1 10 10v10H16V52h22Z" ${BLUE}/><path d="M16 32v40M80 63v9"/><path d="M62 17a9 9 0 1 0 10 12 9 9 0 0 1-10-12Z" ${SUN}/>`,
  ),
  group08: drawing(
    `<path d="M38 63c0-8-11-11-11-25a21 21 0 0 1 42 0c0 14-11 17-11 25Z" ${SUN}/><path d="M38 63h20v8a7 7 0 0 1-7 7h-6a7 7 0 0 1-7-7Z"/><path d="m41 42 7 7 7-7M48 49v14" fill="none"/>`,
  ),
  group09: drawing(
    `<path d="m63 43 18-10v30L63 53Z"/><rect x="15" y="29" width="48" height="38" rx="8" ${BLUE}/><circle cx="39" cy="48" r="9"/>`,
  ),
  group10: drawing(
    `<path d="M38 66V38M72 58V30"/><path d="m38 27 34-8v12l-34 8Z" ${BLUE}/><circle cx="29" cy="67" r="9" ${MINT}/><circle cx="63" cy="59" r="9" ${MINT}/>`,
  ),
  group11: drawing(
    `<path d="M48 56V42"/><path d="M48 42c0-15 8-23 24-23 0 15-8 23-24 23ZM48 48c0-12-8-19-22-19 0 12 8 19 22 19Z" ${MINT}/><path d="M31 56h34l-5 22H36Z" ${SUN}/>`,
  ),
  group12: drawing(
    `<path d="M48 46c9 0 10 9 17 14s3 17-7 15-10-2-20 0-14-10-7-15 8-14 17-14Z" ${BLUE}/><circle cx="23" cy="45" r="7"/><circle cx="38" cy="28" r="7"/><circle cx="58" cy="28" r="7"/><circle cx="73" cy="45" r="7"/>`,
  ),
};

/**
 * Needs no more of a call than its site. The path brings its own leading slash, so the site should
 * not end in one: group01 becomes the site followed by /content/device-groups/group01.svg.
 */
export const groupPictureUrls = ({ site }: { site: string }) =>
  Object.fromEntries(
    Object.keys(groupPictures).map((name) => [name, `${site}${GROUP_PICTURES_PATH}/${name}.svg`]),
  );
