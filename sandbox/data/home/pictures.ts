/**
 * Draws the home page's pictures as SVG text and names the addresses they are served under. Small
 * functions draw single shapes, SCENES arranges them into pictures, and homePictures wraps each in
 * a full document under its file name. homePictureUrl builds the matching address, so the names in
 * both have to agree.
 */
export const HOME_PICTURES_PATH = "/content/home";

const [INK, MARINE, BLUE, SKY, MINT] = ["#13232D", "#0B4A6E", "#009FDB", "#DFF1FA", "#49EEDC"];

/**
 * Drawn around its own middle, so x and y give the centre and the turn, in degrees, is about that
 * point.
 */
const phone = (x: number, y: number, turn: number, screen: string) =>
  `<g transform="translate(${x} ${y}) rotate(${turn})"><rect x="-42" y="-80" width="84" height="160" rx="15" fill="${INK}"/><rect x="-38" y="-76" width="76" height="152" rx="11" fill="${screen}"/><path d="M-38 6c0 14 9 22 22 22h32c13 0 22 8 22 22v15a11 11 0 0 1-11 11h-54a11 11 0 0 1-11-11z" fill="#fff" opacity=".3"/><rect x="-11" y="-71" width="22" height="6" rx="3" fill="${INK}"/></g>`;

/**
 * Two arcs over a dot. The dot is a line of almost no length, which shows only because of its
 * round caps.
 */
const signal = (x: number, y: number, color: string) =>
  `<g transform="translate(${x} ${y})" fill="none" stroke="${color}" stroke-width="7" stroke-linecap="round"><path d="M-33-27a48 48 0 0 1 66 0M-19-12a28 28 0 0 1 38 0M0 3v.1"/></g>`;

/**
 * Only x can be chosen; the height is fixed. The signal is added after the group, so it takes the
 * absolute x and lies on top of the white wall.
 */
const house = (x: number) =>
  `<g transform="translate(${x} 0)"><path d="M-68 98L0 42l68 56v76a8 8 0 0 1-8 8h-120a8 8 0 0 1-8-8z" fill="#fff"/><path d="M-80 104L0 38l80 66" fill="none" stroke="${MARINE}" stroke-width="9" stroke-linecap="round" stroke-linejoin="round"/></g>${signal(x, 146, BLUE)}`;

/**
 * `more` takes further attributes as raw text, such as the opacity of the globe's lines.
 */
const line = (path: string, color: string, more = "") =>
  `<path d="${path}" fill="none" stroke="${color}" stroke-width="5" stroke-linecap="round" stroke-linejoin="round" ${more}/>`;

/**
 * Unlike a phone, a tip is placed by its upper left corner.
 */
const tip = (x: number, y: number) =>
  `<g transform="translate(${x} ${y})"><rect width="92" height="44" rx="10" fill="#fff"/><circle cx="18" cy="22" r="8" fill="${MINT}"/>${line("M36 16h42M36 28h26", "#B5C4CD")}</g>`;

/**
 * Coordinates are those of the 342 by 206 box in `scene`, so x = 171 is the middle. Later shapes
 * cover earlier ones: the fiber lines end at 150, behind the house whose wall begins at 200 - 68 =
 * 132. The keys become file names and the HomePicture type.
 */
const SCENES = {
  "trade-in": `${phone(108, 116, -8, "#93A3AE")}${phone(240, 104, 8, BLUE)}${line("M162 104h22m-9-9 9 9-9 9", MARINE)}`,
  "add-wireless": `${house(122)}${phone(254, 108, 8, BLUE)}`,
  "whole-home": `${house(171)}${signal(56, 84, MARINE)}${signal(288, 70, MARINE)}`,
  fiber: `${line("M0 172C70 172 70 130 150 130", BLUE)}${line("M0 150C60 150 80 116 150 116", MINT)}${house(200)}`,
  travel: `<circle cx="134" cy="104" r="70" fill="${BLUE}"/>${line("M64 104h140M134 34c-42 38-42 102 0 140 42-38 42-102 0-140M80 62q54 18 108 0M80 146q54-18 108 0", "#fff", 'opacity=".6"')}${phone(238, 114, 8, MINT)}`,
  plan: `${phone(171, 118, 0, BLUE)}${signal(70, 84, MARINE)}${signal(272, 84, MARINE)}`,
  tour: `${phone(171, 118, 0, BLUE)}${tip(52, 52)}${tip(200, 112)}`,
};

type HomePicture = keyof typeof SCENES;

export const homePictureUrl = ({ site }: { site: string }, name: HomePicture | "account" | "account-dark") =>
  `${site}${HOME_PICTURES_PATH}/${name}.svg`;

const accountIcon = (color: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="24" height="24" viewBox="0 0 24 24" fill="none" stroke="${color}" stroke-width="1.5"><circle cx="12" cy="12" r="9"/><circle cx="12" cy="11" r="3.6"/><path d="M6 18.7a6.8 6.8 0 0 1 12 0"/></svg>`;

/** A scene fills whatever box it is given, cut at its edges. */
const scene = (shapes: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 342 206" preserveAspectRatio="xMidYMid slice"><rect width="342" height="206" fill="${SKY}"/><path d="M0 110c0 26 16 40 42 40h258c26 0 42 14 42 40v16H0z" fill="${BLUE}" opacity=".18"/>${shapes}</svg>`;

/** By file name. */
export const homePictures = new Map([
  ...Object.entries(SCENES).map(([name, shapes]) => [`${name}.svg`, scene(shapes)] as const),
  ["account.svg", accountIcon(MARINE)],
  ["account-dark.svg", accountIcon(INK)],
]);
