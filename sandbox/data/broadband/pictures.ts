/*
 * Draws the broadband pictures as SVG text and maps each one to the path under which it is
 * requested. Small drawings, each centred on its own origin, are placed and scaled by one helper,
 * set on a gradient ground, and collected by name. Those names give the type of a valid picture,
 * the addresses handed out to pages and the keys of the map. Everything is drawn once, while the
 * module loads, so a helper or drawing has to be declared above the constants that use it.
 */
import { ILLUSTRATIONS_PATH } from "@quarvel/features/broadband/names";

/**
 * Used for the links and for the map's keys alike, so the two cannot drift apart when the path
 * changes.
 */
export const BROADBAND_PICTURES_PATH = "/content/broadband";

const INK = "#13232D";
const LINE = "#8FA2AD";
const SHELL = "#F7FAFC";
/**
 * The dark self-install ground below repeats this value as a literal, so a change here does not
 * reach it.
 */
const MARINE = "#0B4A6E";
const BLUE = "#0079B1";
const LAGOON = "#009FDB";
const MINT = "#3FE8D6";

/**
 * Moves first and scales second, so a drawing grows around its own centre and x and y stay in the
 * units of the surrounding group. Calls can be nested, and their offsets then add up, multiplied
 * by any outer scale.
 */
const at = (x: number, y: number, shapes: string, scale = 1) =>
  `<g transform="translate(${x} ${y}) scale(${scale})">${shapes}</g>`;

// Each thing is drawn around its own centre.

const shield = `<path d="M0-92 72-64V-6c0 50-34 82-72 98-38-16-72-48-72-98v-58Z" fill="${MARINE}"/><path d="M0-92 72-64V-6c0 50-34 82-72 98Z" fill="${BLUE}"/><path d="m-30 0 22 22 40-44" fill="none" stroke="#fff" stroke-width="14" stroke-linecap="round" stroke-linejoin="round"/>`;

const house = `<path d="M-120 8 0-98 120 8" fill="none" stroke="${MARINE}" stroke-width="16" stroke-linecap="round" stroke-linejoin="round"/><path d="M-92 0 0-80 92 0v94q0 10-10 10H-82q-10 0-10-10Z" fill="${SHELL}" stroke="${LINE}" stroke-width="3"/>`;

/**
 * An arc that bulges upwards over a chord of twice the radius. For 34 it runs from x -34 to 34 at
 * a height of about -23.8, with a curve radius of 42.5, which makes it flatter than a half circle.
 * The minus before the height is part of the text, so the radius must be positive.
 */
const wave = (radius: number, opacity: number) =>
  `<path d="M${-radius}-${radius * 0.7}a${radius * 1.25} ${radius * 1.25} 0 0 1 ${2 * radius} 0" fill="none" stroke="${LAGOON}" stroke-opacity="${opacity}" stroke-width="9" stroke-linecap="round"/>`;

const extender = `<ellipse cy="76" rx="54" ry="7" fill="${MARINE}" opacity=".18"/><rect x="-42" y="-40" width="84" height="114" rx="24" fill="${SHELL}" stroke="${LINE}" stroke-width="3"/><path d="M20-39q22 5 22 23V50q0 18-22 23 9-8 9-23V-16q0-15-9-23Z" fill="#DCE6EC"/><circle cy="2" r="11" fill="none" stroke="${MINT}" stroke-width="6"/><path d="M-16 42h32" stroke="#B9C7CF" stroke-width="6" stroke-linecap="round"/>${at(0, -30, wave(34, 1) + wave(60, 0.5))}`;

const phone = `<rect x="-36" y="-70" width="72" height="140" rx="16" fill="${INK}"/><rect x="-30" y="-64" width="60" height="128" rx="11" fill="${LAGOON}"/><path d="M-30 0q0 14 14 14h32q14 0 14 14v25q0 11-11 11h-38q-11 0-11-11Z" fill="#fff" opacity=".3"/>`;

const laptop = `<rect x="-92" y="-58" width="184" height="112" rx="10" fill="${INK}"/><rect x="-84" y="-50" width="168" height="96" rx="5" fill="${BLUE}"/><path d="M-84 0q60 30 110-10t58-20v66q0 10-10 10H-74q-10 0-10-10Z" fill="#fff" opacity=".2"/><path d="M-116 54h232q0 16-16 16H-100q-16 0-16-16Z" fill="#C9D6DE"/>`;

const gateway = `<rect x="-38" y="-76" width="76" height="152" rx="26" fill="${SHELL}" stroke="${LINE}" stroke-width="3"/><circle cy="-34" r="13" fill="none" stroke="${MINT}" stroke-width="6"/><path d="M-18 28h36M-18 42h36M-18 56h36" stroke="#B9C7CF" stroke-width="5" stroke-linecap="round"/>`;

/**
 * Reaches from x -120 to 116. In the technician's picture it is moved by 60 and scaled by 0.85, so
 * its front ends at 204 + 60 + 98.6 = 362.6 of 408.
 */
const van = `<path d="M-120-40H30q8 0 8 8v80h-158Z" fill="${SHELL}" stroke="${LINE}" stroke-width="3"/><path d="M38-16h44l34 34v30H38Z" fill="${BLUE}"/><path d="M50-6h27l20 22H50Z" fill="#CDE9F7"/><path d="M-120 8H38v14h-158Z" fill="${LAGOON}"/><circle cx="-76" cy="50" r="20" fill="${INK}"/><circle cx="-76" cy="50" r="8" fill="${LINE}"/><circle cx="72" cy="50" r="20" fill="${INK}"/><circle cx="72" cy="50" r="8" fill="${LINE}"/>`;

/** The security add-on's name as its maker writes it, on a light ground or a dark one. */
const vexlonName = (ink: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="189" height="36" viewBox="0 0 168 32" preserveAspectRatio="xMinYMid meet" fill="none"><path fill="${BLUE}" d="M14 1 27 6v10c0 8-5 12.5-13 15.5C6 28.5 1 24 1 16V6Z"/><path stroke="#fff" stroke-width="3" stroke-linecap="round" stroke-linejoin="round" d="m8 12 6 10 6-10"/><g stroke="${ink}" stroke-width="3.2" stroke-linecap="round" stroke-linejoin="round"><path d="m42 7 7 18 7-18M77 7H66v18h11M66 16h9.5M86 7l13 18M99 7 86 25M109 7v18h10M149 25V7l13 18V7"/><circle cx="132" cy="16" r="9"/></g></svg>`;

/**
 * Puts the origin of the shapes in the middle of the canvas: at 480 by 356, a shield placed at
 * (80, 10) lands at (320, 188). With "slice" the picture fills a frame of other proportions and
 * loses its edges. The gradient's id is the same in each picture, which works while each is a
 * document of its own but would clash if two were inlined in one page.
 */
const picture = (width: number, height: number, from: string, to: string, shapes: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}" preserveAspectRatio="xMidYMid slice"><defs><linearGradient id="ground" x2="1" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient></defs><rect width="${width}" height="${height}" fill="url(#ground)"/>${at(width / 2, height / 2, shapes)}</svg>`;

const hero = (from: string, to: string, shapes: string) => picture(480, 480, from, to, at(0, 10, shapes));
const feature = (from: string, to: string, shapes: string) => picture(480, 356, from, to, shapes);

/**
 * Each key becomes a file name and a member of BroadbandPicture, so renaming one changes its
 * address. Within an entry, what is added later is painted on top: the shield covers part of the
 * house.
 */
const pictures = {
  security: hero("#E6F4FB", "#8FCDEC", at(0, 0, house, 1.35) + at(0, 42, shield, 0.72)),
  firewall: feature("#E4FAF5", "#A9E9DC", at(-70, 0, gateway, 1.25) + at(80, 10, shield, 0.95)),
  devices: feature("#E6F4FB", "#A8DAF2", at(-34, 0, laptop, 1.05) + at(104, 30, phone, 0.9)),
  alerts: feature("#FDEEE3", "#FAC9A6", at(0, 0, phone, 1.6) + at(64, 70, shield, 0.45)),
  extenders: hero("#E4FAF5", "#8FDDD0", at(-84, 24, gateway, 1.3) + at(92, 44, extender, 1.25)),
  vexlonName: vexlonName(INK),
  vexlonNameDark: vexlonName(SHELL),
  everyRoom: feature("#E6F4FB", "#A8DAF2", at(0, 16, house, 1.25) + at(0, 66, extender, 0.72)),
};

export type BroadbandPicture = keyof typeof pictures;

/**
 * For "security" this gives the site followed by /content/broadband/security.svg. The map's keys
 * follow the same pattern without the site.
 */
export const broadbandPictureUrl = ({ site }: { site: string }, name: BroadbandPicture) =>
  `${site}${BROADBAND_PICTURES_PATH}/${name}.svg`;

/**
 * The light and the dark version share their shapes and differ just in the ground, so a change to
 * the drawing reaches both.
 */
const selfInstall = (from: string, to: string) =>
  picture(408, 307, from, to, at(-70, 6, gateway, 1.15) + at(76, 22, phone, 1.05));

/** By the address below which the app asks for each. */
export const broadbandPictures = new Map([
  ...Object.entries(pictures).map(([name, svg]) => [`${BROADBAND_PICTURES_PATH}/${name}.svg`, svg] as const),
  [`${ILLUSTRATIONS_PATH}/unused_equipment_light.svg`, selfInstall("#E6F4FB", "#A8DAF2")],
  [`${ILLUSTRATIONS_PATH}/unused_equipment_dark.svg`, selfInstall("#0F3348", "#0B4A6E")],
  [
    `${ILLUSTRATIONS_PATH}/tech_install.svg`,
    picture(408, 307, "#E4FAF5", "#A9E9DC", at(-60, -14, house, 0.95) + at(60, 70, van, 0.85)),
  ],
]);
