/*
 * Draws the pictures of the trial pages in code: SVG scenes put together from small shapes, and
 * one PNG reckoned pixel by pixel. The shapes are strings with their origin in the middle, which
 * `at` moves, turns and scales, and `scene` sets the result into a finished SVG. `trialPictureUrl`
 * gives the address for a key of `trialPictures`, so a new scene needs only an entry there to be
 * named by callers.
 */
import { png } from "../../frame/png";

export const TRIAL_PICTURES_PATH = "/content/trial";

const INK = "#13232D";
const LINE = "#8FA2AD";
const SHELL = "#F7FAFC";
const MARINE = "#0B4A6E";
const BLUE = "#0079B1";
const SKY = "#CDE9F7";
const MINT = "#3FE8D6";

/**
 * SVG applies the list from right to left: the shape is scaled and turned about its own origin
 * first, then moved. In another order the move would be scaled or turned too.
 */
const at = (x: number, y: number, shapes: string, scale = 1, turn = 0) =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${scale})">${shapes}</g>`;

// Each thing is drawn around its own centre.

const phone = (screen: string) =>
  `<rect x="-54" y="-108" width="108" height="216" rx="22" fill="${INK}" stroke="${LINE}" stroke-opacity=".6"/><rect x="-48" y="-102" width="96" height="204" rx="17" fill="${SHELL}"/>${screen}<rect x="-14" y="-95" width="28" height="8" rx="4" fill="${INK}"/>`;

const sim = `<path d="M-34-44h44l24 24v54q0 10-10 10h-48q-10 0-10-10v-78Z" fill="${BLUE}" stroke="${SHELL}" stroke-width="3" stroke-linejoin="round"/><rect x="-20" y="-8" width="40" height="36" rx="8" fill="#F2C96B"/><path d="M-20 5h40M-20 17h40M-6-8v36" stroke="#B98A35" stroke-width="2"/>`;

/**
 * All four stand on one line, as `y` and height add up to 24 for each: 10 + 14, 1 + 23, -8 + 32,
 * -17 + 41. Those from `count` onwards are drawn pale.
 */
const bars = (colour: string, count: number) =>
  [0, 1, 2, 3]
    .map(
      (bar) =>
        `<rect x="${bar * 13 - 26}" y="${10 - bar * 9}" width="9" height="${14 + bar * 9}" rx="4" fill="${bar < count ? colour : SKY}"/>`,
    )
    .join("");

const tick = `<circle r="24" fill="${MINT}"/><path d="m-10 1 7 7 13-15" fill="none" stroke="${INK}" stroke-width="6" stroke-linecap="round" stroke-linejoin="round"/>`;

const row = (y: number, colour: string, width = 58) =>
  `<rect x="-38" y="${y}" width="14" height="14" rx="5" fill="${colour}"/><rect x="-16" y="${y + 3}" width="${width - 8}" height="8" rx="4" fill="${LINE}" opacity=".6"/>`;

const button = (y: number) =>
  `<rect x="-38" y="${y}" width="76" height="22" rx="11" fill="${MARINE}"/><rect x="-18" y="${y + 8}" width="36" height="6" rx="3" fill="${SHELL}"/>`;

const wifi = `<path d="M-30-8a42 42 0 0 1 60 0M-19 6a26 26 0 0 1 38 0" fill="none" stroke="${BLUE}" stroke-width="9" stroke-linecap="round"/><circle cy="20" r="7" fill="${BLUE}"/>`;

const tower = `<path d="M0-46v94M-26 48 0-34l26 82M-17 20h34M-10-4h20" fill="none" stroke="${MARINE}" stroke-width="6" stroke-linecap="round" stroke-linejoin="round"/><circle cy="-50" r="9" fill="${MINT}"/><path d="M-24-74a34 34 0 0 0 0 48M24-74a34 34 0 0 1 0 48" fill="none" stroke="${BLUE}" stroke-width="6" stroke-linecap="round"/>`;

const person = `<circle cy="-16" r="16" fill="${BLUE}"/><path d="M-30 30q0-28 30-28t30 28Z" fill="${BLUE}"/>`;

const hands = `<path d="M-70 10h34l22-18 24 2 26 22" fill="none" stroke="${MARINE}" stroke-width="12" stroke-linecap="round" stroke-linejoin="round"/><path d="M70 10H40L6-14" fill="none" stroke="${BLUE}" stroke-width="12" stroke-linecap="round" stroke-linejoin="round"/>`;

const lines = `${at(0, -46, bars(LINE, 4), 0.9)}${at(0, 14, bars(BLUE, 4), 1.2)}${row(52, MINT)}`;

/**
 * Moves the origin to the middle of the 320 by 260 ground, so shapes may reach from -160 to 160
 * across and from -130 to 130 down.
 */
const scene = (shapes: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="320" height="260" viewBox="0 0 320 260">${at(160, 130, shapes)}</svg>`;

/** On clear grounds that suit light and dark pages. */
export const trialPictures = {
  start: scene(at(-26, 0, phone(lines), 1, -6) + at(62, 40, sim, 1, 10)),
  phone: scene(at(0, 0, phone(at(0, 0, sim, 0.9))) + at(58, 62, tick)),
  welcome: scene(at(0, 0, `<circle r="104" fill="${SKY}" opacity=".5"/>`) + hands),
  details: scene(
    at(0, 0, phone(at(0, -44, person, 0.8) + row(0, BLUE) + row(22, BLUE, 46) + row(44, BLUE, 52))),
  ),
  networks: scene(at(-78, 10, tower) + at(28, 0, phone(lines))),
  wifi: scene(at(0, 0, phone(at(0, -10, wifi)))),
  add: scene(at(0, 0, phone(at(0, -34, sim, 0.8) + row(18, LINE) + button(52)))),
  data: scene(at(0, 0, phone(row(-50, LINE) + at(0, 8, bars(BLUE, 4), 1.2) + button(52))) + at(58, 66, tick)),
};

export const trialPictureUrl = ({ site }: { site: string }, name: keyof typeof trialPictures) =>
  `${site}${TRIAL_PICTURES_PATH}/${name}.svg`;

/**
 * Not a key of `trialPictures`, so its address is put together by the card that shows it.
 */
export const SEE_PLANS_PICTURE = "plans.png";

const [WIDTH, HEIGHT] = [342, 132];

/** Light enough for dark words on its left; on the right the ribbon rises. */
export const seePlansPicture = () =>
  png(WIDTH, HEIGHT, (x, y) => {
    const across = x / WIDTH;
    // An S-curve for the ribbon's upper edge, with `y` counted downwards. At the left it lies near
    // 145, below the 132 rows, so no ribbon shows; at 0.72 of the width it is about 86, and at the
    // right about 29.
    const edge = HEIGHT * (1.1 - 0.9 / (1 + Math.exp(14 * (0.72 - across))));
    const isRibbon = y > edge;
    const depth = isRibbon ? Math.min(1, (y - edge) / HEIGHT) : 0;
    // The ribbon darkens with depth: 0, 159, 219 at its edge and 0, 129, 194 at half the height.
    // The ground only loses a little red towards the right.
    return isRibbon ? [0, 159 - 60 * depth, 219 - 50 * depth, 255] : [223 - 20 * across, 241, 250, 255];
  });
