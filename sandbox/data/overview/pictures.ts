/*
 * Draws the overview's pictures as SVG text when they are asked for. Skies, promotions and icons
 * are three tables, and the map built from them pairs each name with a function that takes a
 * language and returns the drawing. overviewPictureUrl makes the addresses and overviewPicture
 * answers for the file name in them, so both depend on the same names.
 */
import type { Language, Localized } from "../../frame/language";
import { homePictures } from "../home/pictures";

export const OVERVIEW_PICTURES_PATH = "/content/overview";

/**
 * The first color is the top of the sky, the second the bottom.
 */
const SKIES = {
  morning: ["#0B4A6E", "#1489B8"],
  afternoon: ["#075C8C", "#009FDB"],
  evening: ["#14305C", "#6B5B9E"],
  night: ["#081723", "#0B4A6E"],
} as const;

/** Each promotion's two lines, over the scene of the same name. */
export const PROMOS = {
  "add-wireless": {
    en: "Find your next phone|in the shop",
    es: "Encuentra tu próximo|teléfono en la tienda",
  },
  travel: { en: "Take your plan|to 210 countries", es: "Lleva tu plan|a 210 países" },
  fiber: { en: "See this week's|best deals", es: "Mira las mejores|ofertas de la semana" },
} satisfies Record<string, Localized>;

/**
 * Shapes only, drawn for a square of 60 by 60; the rounded background is added in the map below.
 */
const ICONS = {
  "phone-swap":
    '<rect x="11" y="15" width="17" height="30" rx="4" fill="#93A3AE"/><rect x="32" y="11" width="19" height="36" rx="4" fill="#0B4A6E"/><rect x="34" y="13" width="15" height="32" rx="2.500" fill="#009FDB"/>',
  "home-network":
    '<path d="M12 29 30 14l18 15v17H12z" fill="#fff" stroke="#0B4A6E" stroke-width="2.500" stroke-linejoin="round"/><path d="M22 32a12 12 0 0 1 16 0M26 36a6 6 0 0 1 8 0M30 40v.1" fill="none" stroke="#009FDB" stroke-width="2.500" stroke-linecap="round"/>',
};

/**
 * Limits overviewPictureUrl to names that have a drawing. The three tables share one map, so a
 * name used in two of them would keep only the later drawing.
 */
type OverviewPicture = keyof typeof SKIES | keyof typeof PROMOS | keyof typeof ICONS;

/**
 * The language is part of the path for skies and icons too, though only promotions differ by it.
 */
export const overviewPictureUrl = (
  { site, language }: { site: string; language: Language },
  name: OverviewPicture,
) => `${site}${OVERVIEW_PICTURES_PATH}/${language}/${name}.svg`;

/**
 * "slice" fills the whole frame and crops what does not fit, so a drawing should keep what matters
 * away from its edges.
 */
const svg = (side: number, shapes: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${side} ${side}" preserveAspectRatio="xMidYMid slice">${shapes}</svg>`;

/**
 * A faint white band from a curved upper edge down to the bottom of the 390 square. The edge falls
 * by 52 at each side: with y at 130 it starts at 130 on the left, runs level at 182 and ends at
 * 234 on the right. Where two waves overlap, the sky is paler.
 */
const wave = (y: number) =>
  `<path d="M0 ${y}c0 34 20 52 54 52h282c34 0 54 18 54 52V390H0z" fill="#fff" opacity=".08"/>`;

const sky = (name: string, [top, bottom]: readonly string[]) =>
  svg(
    390,
    `<linearGradient id="${name}" x2="0" y2="1"><stop stop-color="${top}"/><stop offset="1" stop-color="${bottom}"/></linearGradient><rect width="390" height="390" fill="url(#${name})"/>${wave(130)}${wave(230)}`,
  );

/** The app draws such pictures itself, so their words can have its typeface. */
function promo(name: string, words: string): string {
  // The scene's own svg tags are taken off so that its shapes can sit inside this drawing's group.
  // Each key of PROMOS needs a home picture of the same name, since a missing one is not caught
  // here.
  const scene = homePictures.get(`${name}.svg`)?.replace(/<\/?svg[^>]*>/g, "");
  // Two lines land at heights 60 and 94, clear of the scene, which is moved down by 136. A third
  // would be at 128 and nearly touch it.
  const lines = words
    .split("|")
    .map(
      (line, index) =>
        `<text x="24" y="${60 + index * 34}" font-family="QUARVELTovaneSans-Bold, sans-serif" font-size="26" fill="#fff">${line}</text>`,
    );
  return svg(
    342,
    `<rect width="342" height="342" fill="#0B4A6E"/>${lines.join("")}<g transform="translate(0 136)">${scene}</g>`,
  );
}

/**
 * Holds functions, not finished drawings, so nothing is drawn on loading and homePictures is read
 * only when a promotion is requested.
 */
const pictures = new Map<string, (language: Language) => string>([
  ...Object.entries(SKIES).map(([name, colors]) => [name, () => sky(name, colors)] as const),
  ...Object.entries(PROMOS).map(
    ([name, words]) => [name, (language: Language) => promo(name, words[language])] as const,
  ),
  ...Object.entries(ICONS).map(
    ([name, shapes]) =>
      [name, () => svg(60, `<rect width="60" height="60" rx="12" fill="#DFF1FA"/>${shapes}`)] as const,
  ),
]);

/**
 * Accepts the name with or without .svg; an unknown name gives undefined, which the caller has to
 * handle.
 */
export const overviewPicture = (file: string, language: Language) =>
  pictures.get(file.replace(/\.svg$/, ""))?.(language);
