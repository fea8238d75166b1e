/**
 * Draws the shop's illustrations as SVG text, put together from strings when the module loads.
 * Shapes are drawn around the point 0, 0, and the helper for placing moves, turns and scales them,
 * so that a finished group can be placed again like a single shape. A last wrapper adds the shared
 * gradients, without which the fills that refer to them by id would find nothing. The finished
 * pictures are kept by name, and the same names make up their addresses.
 */
export const SHOP_PICTURES_PATH = "/content/shop";

const INK = "#13232D";
const LINE = "#8FA2AD";
const SHELL = "#F7FAFC";
const BLUE = "#0079B1";
const MINT = "#3FE8D6";

/**
 * Runs from corner to corner by default. With x2 = 0 start and end share the same x, so the
 * colours change from top to bottom only, as the ground of a poster needs.
 */
const gradient = (id: string, from: string, to: string, x2 = 1) =>
  `<linearGradient id="${id}" x1="0" y1="0" x2="${x2}" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>`;

/**
 * The ids are what the shapes refer to as url(#marine) and the like. A new screen colour has to be
 * added here before a phone can be given its name.
 */
const SCREENS =
  gradient("marine", "#0B4A6E", "#0086C3") +
  gradient("lagoon", MINT, "#009FDB") +
  gradient("dawn", "#FFC9A3", "#D9667B");

/**
 * SVG applies the transforms from right to left: scale, then turn, then move. So x and y count in
 * the units of the surrounding drawing, whatever the scale. A phone 104 wide at (50, 14) with
 * scale 0.78 becomes about 81 wide, and its centre still stands at (50, 14).
 */
const at = (x: number, y: number, shapes: string, scale = 1, turn = 0) =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${scale})">${shapes}</g>`;

// Each thing is drawn around its own centre.

const phone = (screen: string, frame: string) =>
  `<rect x="-52" y="-106" width="104" height="212" rx="22" fill="${frame}" stroke="${LINE}" stroke-opacity=".6"/><rect x="-47" y="-101" width="94" height="202" rx="17" fill="url(#${screen})"/><path d="M-47-8q0 22 22 22h50q22 0 22 22v48q0 17-17 17h-60q-17 0-17-17Z" fill="#fff" opacity=".22"/><path d="M-47 34q0 22 22 22h50q22 0 22 22v6q0 17-17 17h-60q-17 0-17-17Z" fill="#fff" opacity=".26"/><rect x="-14" y="-94" width="28" height="8" rx="4" fill="${frame}"/>`;

const gateway = `<ellipse cy="88" rx="58" ry="7" fill="#0B4A6E" opacity=".18"/><rect x="-46" y="-86" width="92" height="174" rx="30" fill="${SHELL}" stroke="${LINE}" stroke-width="2"/><path d="M22-85q24 6 24 29V58q0 23-24 29q10-10 10-29V-56q0-19-10-29Z" fill="#DCE6EC"/><circle cy="-38" r="15" fill="none" stroke="${MINT}" stroke-width="6"/><path d="M-20 34h40M-20 48h40M-20 62h40" stroke="#B9C7CF" stroke-width="5" stroke-linecap="round"/>`;

const waves = `<path d="M-66-70a52 52 0 0 0 0 64M66-70a52 52 0 0 1 0 64" fill="none" stroke="#009FDB" stroke-width="7" stroke-linecap="round"/><path d="M-86-86a78 78 0 0 0 0 96M86-86a78 78 0 0 1 0 96" fill="none" stroke="#009FDB" stroke-opacity=".45" stroke-width="7" stroke-linecap="round"/>`;

const bud = `<rect x="-7" y="0" width="14" height="54" rx="7" fill="${SHELL}" stroke="${LINE}" stroke-width="2"/><ellipse cx="-8" rx="21" ry="17" fill="${SHELL}" stroke="${LINE}" stroke-width="2"/><ellipse cx="-17" rx="5" ry="8" fill="${INK}"/>`;

/**
 * The right bud is the left one mirrored: scale(-1 1) turns x = -22 into 22 and the tilt of -8
 * degrees into 8.
 */
const earbuds = `${at(-22, -62, bud, 1, -8)}<g transform="scale(-1 1)">${at(-22, -62, bud, 1, -8)}</g><rect x="-62" y="4" width="124" height="78" rx="34" fill="#0B4A6E" stroke="${LINE}"/><path d="M-61 32H61" stroke="#5FB6DE" stroke-width="2"/><circle cy="52" r="4" fill="${MINT}"/>`;

const watch = `<rect x="-26" y="-92" width="52" height="184" rx="20" fill="#D07C68"/><rect x="42" y="-20" width="9" height="22" rx="4" fill="${LINE}"/><rect x="-44" y="-52" width="88" height="104" rx="28" fill="${INK}" stroke="${LINE}" stroke-width="2"/><path d="M0-28a28 28 0 1 1-28 28" fill="none" stroke="${MINT}" stroke-width="8" stroke-linecap="round"/><path d="M0-14a14 14 0 1 1-7 26" fill="none" stroke="#009FDB" stroke-width="8" stroke-linecap="round"/>`;

const tablet = `<rect x="-82" y="-106" width="164" height="212" rx="18" fill="${INK}" stroke="${LINE}" stroke-opacity=".6"/><rect x="-74" y="-98" width="148" height="196" rx="11" fill="url(#lagoon)"/><path d="M-74 10q0 22 22 22h104q22 0 22 22v33q0 11-11 11h-126q-11 0-11-11Z" fill="#fff" opacity=".24"/>`;

const sim = `<path d="M-40-58h54l28 28v76q0 12-12 12h-60q-12 0-12-12v-92q0-12 2-12Z" fill="${BLUE}" stroke="${SHELL}" stroke-width="3" stroke-linejoin="round"/><rect x="-25" y="-10" width="50" height="50" rx="9" fill="#F2C96B"/><path d="M-25 7h50M-25 23h50M-8-10v50M8-10v50" stroke="#B98A35" stroke-width="2"/>`;

/**
 * At 0.9 the phone is about 94 by 191 and so leaves a rim inside the case of 114 by 212. The case
 * comes last because later shapes lie on top, and its faint white has to cover the phone.
 */
const clearCase = `${at(0, 0, phone("lagoon", INK), 0.9)}<rect x="-57" y="-106" width="114" height="212" rx="28" fill="#fff" fill-opacity=".28" stroke="#8FC9E4" stroke-width="6"/>`;

const charger = `<path d="M-16-74v-24M16-74v-24" stroke="${LINE}" stroke-width="9" stroke-linecap="round"/><rect x="-46" y="-76" width="92" height="96" rx="22" fill="${SHELL}" stroke="${LINE}" stroke-width="2"/><path d="M6-56-12-24H2l-8 26 20-34H0Z" fill="${BLUE}"/><rect x="-10" y="20" width="20" height="20" rx="5" fill="${INK}"/><path d="M0 40v18q0 30 30 30t30-30V34" fill="none" stroke="${LINE}" stroke-width="7" stroke-linecap="round"/>`;

/**
 * Top and height always add up to 66, so the bars share one foot: bar 0 starts at 26 and is 40
 * high, bar 3 starts at -64 and is 130 high. Sideways they reach from -63 to 63, which keeps the
 * group centred.
 */
const signal = [0, 1, 2, 3]
  .map(
    (bar) =>
      `<rect x="${bar * 34 - 63}" y="${26 - bar * 30}" width="24" height="${40 + bar * 30}" rx="10" fill="url(#${bar === 3 ? "lagoon" : "marine"})"/>`,
  )
  .join("");

const plus = `<circle r="28" fill="${MINT}"/><path d="M-12 0h24M0-12v24" stroke="${INK}" stroke-width="6" stroke-linecap="round"/>`;

/**
 * Six stripes of 32 run from -96 to 96 and so stick out a little over the shop's sign, which ends
 * at 92. Changing their number means changing the -96 as well.
 */
const awning = [0, 1, 2, 3, 4, 5]
  .map(
    (stripe) =>
      `<path d="M${stripe * 32 - 96}-40h32v16a16 16 0 0 1-32 0Z" fill="${stripe % 2 ? "#A5DFF7" : BLUE}"/>`,
  )
  .join("");

/**
 * The order of the parts is the order of painting: the awning has to follow the wall and the sign,
 * and the phones have to follow the window. At 0.18 a phone is about 38 high and fits the window's
 * 52.
 */
const store = `<ellipse cy="78" rx="112" ry="7" fill="#0B4A6E" opacity=".18"/><rect x="-86" y="-40" width="172" height="118" fill="${SHELL}" stroke="${LINE}" stroke-width="2"/><rect x="-92" y="-74" width="184" height="36" rx="8" fill="#0B4A6E"/><circle cy="-56" r="9" fill="none" stroke="${MINT}" stroke-width="4"/><path d="m3-53 8 8" stroke="${MINT}" stroke-width="4" stroke-linecap="round"/>${awning}<rect x="-70" y="6" width="84" height="52" rx="6" fill="#CDE9F7"/>${at(-42, 32, phone("marine", INK), 0.18)}${at(-14, 32, phone("lagoon", "#fff"), 0.18)}<rect x="28" y="6" width="42" height="72" rx="6" fill="url(#marine)"/><path d="M36 38v12" stroke="#fff" stroke-width="3" stroke-linecap="round"/>`;

/**
 * In these groups the second shape lies over the first where they meet, so swapping the two sides
 * of a plus changes which one stands in front.
 */
const twoPhones = at(-36, -6, phone("marine", INK), 1, -8) + at(36, 6, phone("lagoon", "#fff"), 1, 7);
const bundle = at(-44, 0, gateway, 1.05) + at(50, 14, phone("lagoon", INK), 0.78, 6);
const newLine = at(0, 0, phone("dawn", INK), 0.95, -6) + at(54, 52, plus);
const upgrade = at(-46, 14, phone("marine", "#fff"), 0.72, -8) + at(40, -4, phone("lagoon", INK), 0.98, 6);
const ownPhone = at(-24, 0, phone("marine", "#fff"), 0.95, -6) + at(46, 34, sim, 0.8, 10);
const addOns = at(-8, 0, sim, 1.35, -8) + at(50, 56, plus);
const gear = at(-58, 6, earbuds, 0.95) + at(66, 0, watch, 0.95, 8);

/**
 * With a ground the picture fills its frame and may lose its edges; without one it is shown whole.
 * The shapes are moved to the middle, (240, 130) for a poster, while the ground stays outside that
 * move and counts from the upper left corner.
 */
const svg = (width: number, height: number, shapes: string, ground = "") =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}" preserveAspectRatio="xMidYMid ${ground ? "slice" : "meet"}"><defs>${SCREENS}</defs>${ground}${at(width / 2, height / 2, shapes)}</svg>`;

/** On a clear square that suits light and dark pages. */
const cutOut = (shapes: string) => svg(260, 260, shapes);

/** Wide enough to fill a card on any phone; what matters stands in the middle. */
const poster = (shapes: string, from: string, to: string) =>
  svg(
    480,
    260,
    shapes,
    `<defs>${gradient("ground", from, to, 0)}</defs><rect width="480" height="260" fill="url(#ground)"/>`,
  );

/**
 * A key is also the file name in the address that shopPictureUrl gives, so renaming one changes
 * that address. planPoster moves its phones by 128, which puts their middle at 368 of 480.
 */
export const shopPictures = {
  phones: cutOut(twoPhones),
  phone: svg(140, 260, at(0, 8, phone("lagoon", INK), 1, 5)),
  signal: svg(170, 260, at(0, 40, signal)),
  plans: cutOut(at(0, 0, signal, 1.25)),
  gateway: cutOut(at(0, 8, gateway + waves, 1.1)),
  bundle: cutOut(bundle),
  newLine: cutOut(newLine),
  upgrade: cutOut(upgrade),
  ownPhone: cutOut(ownPhone),
  gear: cutOut(gear),
  tablet: cutOut(tablet),
  watch: cutOut(at(0, 0, watch, 1.2)),
  addOns: cutOut(addOns),
  earbuds: cutOut(at(0, 0, earbuds, 1.3)),
  clearCase: cutOut(clearCase),
  charger: cutOut(charger),
  sim: cutOut(at(6, 0, sim, 1.5, 8)),
  store: cutOut(at(0, 0, store, 1.1)),
  tradeInPoster: poster(twoPhones, "#E6F4FB", "#A8DAF2"),
  /** Leaves the left to the words that stand on it. */
  planPoster: poster(at(128, 0, twoPhones, 0.8), "#E6F4FB", "#A8DAF2"),
  bundlePoster: poster(bundle, "#FDEEE3", "#FAC9A6"),
  ownPhonePoster: poster(ownPhone, "#E4FAF5", "#A9E9DC"),
};

/**
 * The type of name ties callers to the pictures above: a name that has no drawing does not
 * compile.
 */
export const shopPictureUrl = ({ site }: { site: string }, name: keyof typeof shopPictures) =>
  `${site}${SHOP_PICTURES_PATH}/${name}.svg`;
