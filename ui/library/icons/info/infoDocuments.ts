/*
 * Composes the SVG texts of two cards and two cheque slips once, when the module loads. Each
 * drawing starts from a bordered white sheet and adds grey or blue blocks, a frame around the
 * number in question, and the figures. SVG paints in the order of writing, so a frame has to come
 * before the figures that stand in it.
 */
import { lightModeColors } from "@quarvel/ui/theme";

// Cards and cheques look the same by day and by night.
const { GRAY_300, GRAY_400, GRAY_500, GRAY_800, UTILITY_BLUE, ALWAYS_QUARVEL_BLUE, ALWAYS_QUARVEL_BLUE_200 } =
  lightModeColors;

/**
 * The border is centred on its outline: starting at 1 and being 2 smaller than the sheet keeps its
 * full width of 2 inside the picture.
 */
const paper = (width: number, height: number, drawing: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}" fill="none"><rect x="1" y="1" width="${width - 2}" height="${height - 2}" rx="9" fill="#FFFFFF" stroke="${GRAY_400}" stroke-width="2"/>${drawing}</svg>`;

const frame = (x: number, y: number, width: number, height: number) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="6" fill="${UTILITY_BLUE}" stroke="${ALWAYS_QUARVEL_BLUE}" stroke-width="2"/>`;

// Figures in seven strokes, so that no typeface is needed.
const STROKES = ["M0 0h5", "M5 0v5", "M5 5v5", "M0 10h5", "M0 5v5", "M0 0v5", "M0 5h5"];
/**
 * The entry at each digit's position lists the strokes to draw: "12" for the digit 1 takes the two
 * on the right.
 */
const FIGURES = ["012345", "12", "01643", "01623", "5612", "05623", "056432", "012", "0123456", "012356"];

const figure = (digit: string) =>
  [...FIGURES[Number(digit)]!].map((stroke) => STROKES[Number(stroke)]).join("");

/**
 * Figures are 5 wide and start 9 apart. "734" from x 107 starts at 107, 116 and 125 and ends at
 * 130, inside its frame from 100 to 138.
 */
const figures = (x: number, y: number, digits: string, color: string) =>
  [...digits]
    .map(
      (digit, at) =>
        `<path transform="translate(${x + at * 9} ${y})" d="${figure(digit)}" stroke="${color}" stroke-width="1.5" stroke-linecap="square"/>`,
    )
    .join("");

const blocks = (color: string, ...areas: [x: number, y: number, width: number, height: number][]) =>
  areas
    .map(
      ([x, y, width, height]) =>
        `<rect x="${x}" y="${y}" width="${width}" height="${height}" fill="${color}"/>`,
    )
    .join("");

/** The back of a card, its code on the signature strip. */
export const cvv3DigitsSvg = paper(
  157,
  99,
  `${blocks(GRAY_800, [2, 15, 153, 16])}${blocks(GRAY_300, [14, 45, 80, 18])}${frame(100, 43, 38, 22)}${figures(107, 49, "734", GRAY_800)}`,
);

/** The front of a card, its code over the number. */
export const cvv4DigitsSvg = paper(
  157,
  99,
  `${blocks(ALWAYS_QUARVEL_BLUE_200, [16, 24, 26, 20])}${frame(94, 22, 48, 22)}${figures(101, 28, "7341", GRAY_800)}${blocks(GRAY_400, [16, 62, 30, 5], [52, 62, 44, 5], [102, 62, 36, 5])}${blocks(GRAY_300, [16, 78, 60, 5])}`,
);

/**
 * Both slips share one drawing; the marked number gets the frame and the dark ink, and the other
 * stays paler.
 */
const checkSlip = (marked: "routing" | "account") => {
  const ink = (number: typeof marked) => (number === marked ? GRAY_800 : GRAY_500);
  const place = marked === "routing" ? frame(17, 99, 96, 26) : frame(129, 99, 104, 26);
  const lines = blocks(GRAY_300, [18, 18, 92, 8], [18, 32, 64, 6], [236, 18, 58, 8], [18, 60, 206, 3]);
  const rest = blocks(GRAY_300, [238, 50, 56, 18], [18, 82, 110, 3], [180, 82, 114, 3]);
  return paper(
    314,
    140,
    `${lines}${rest}${place}${figures(25, 107, "074000078", ink("routing"))}${figures(137, 107, "0012345678", ink("account"))}${figures(256, 107, "1024", GRAY_500)}`,
  );
};

export const checkSlipSvgRouting = checkSlip("routing");
export const checkSlipSvgBankAccount = checkSlip("account");
