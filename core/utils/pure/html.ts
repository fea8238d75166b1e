const ENTITIES: Record<string, string> = {
  amp: "&",
  lt: "<",
  gt: ">",
  quot: '"',
  apos: "'",
  nbsp: "\u00a0",
  copy: "©",
  reg: "®",
  trade: "™",
  deg: "°",
  cent: "¢",
  euro: "€",
  pound: "£",
  sect: "§",
  para: "¶",
  middot: "·",
  sup1: "¹",
  sup2: "²",
  sup3: "³",
  prime: "′",
  Prime: "″",
  minus: "−",
  ordm: "º",
  ordf: "ª",
  bull: "•",
  dagger: "†",
  Dagger: "‡",
  hellip: "…",
  ndash: "–",
  mdash: "—",
  lsquo: "‘",
  rsquo: "’",
  ldquo: "“",
  rdquo: "”",
  laquo: "«",
  raquo: "»",
  times: "×",
  divide: "÷",
  plusmn: "±",
  frac12: "½",
  frac14: "¼",
  frac34: "¾",
  iexcl: "¡",
  iquest: "¿",
  aacute: "á",
  eacute: "é",
  iacute: "í",
  oacute: "ó",
  uacute: "ú",
  uuml: "ü",
  ntilde: "ñ",
  Aacute: "Á",
  Eacute: "É",
  Iacute: "Í",
  Oacute: "Ó",
  Uacute: "Ú",
  Uuml: "Ü",
  Ntilde: "Ñ",
};

function character(code: number, entity: string): string {
  return code > 0 && code <= 0x10ffff ? String.fromCodePoint(code) : entity;
}

export function parseHtmlEntities(text: string): string {
  return text.replace(/&(?:#(\d+)|#x([\da-f]+)|(\w+));/gi, (entity, decimal, hex, name) => {
    if (decimal) return character(Number(decimal), entity);
    if (hex) return character(Number.parseInt(hex, 16), entity);
    return ENTITIES[name] ?? entity;
  });
}

/** What stands between the tags, in order: the first piece is a title, all pieces together the whole text. */
export function filterHtmlTags(text: string | undefined): string[] {
  const pieces = (text ?? "").split(/<[!/]?[a-z-][^>]*>/i).filter((piece) => piece !== "");
  const start = pieces.findIndex((piece) => piece.trim() !== "");
  return start < 0 ? [] : pieces.slice(start).map(parseHtmlEntities);
}

const TAG = /<\/?[a-z][a-z\d]*(?:\s[^>]*)?\/?>/i;

/** Whether a text is marked up. "<help@quarvel.example>" and "<3" are words. */
export const hasTags = (text = ""): boolean => TAG.test(text);

const SUPERSCRIPTS: Record<string, string> = {
  "+": "⁺",
  "-": "⁻",
  "=": "⁼",
  "(": "⁽",
  ")": "⁾",
  TM: "™",
  SM: "℠",
  a: "ᵃ",
  b: "ᵇ",
  c: "ᶜ",
  d: "ᵈ",
  h: "ʰ",
  n: "ⁿ",
  r: "ʳ",
  s: "ˢ",
  t: "ᵗ",
};
for (const [digit, character] of [..."⁰¹²³⁴⁵⁶⁷⁸⁹"].entries()) SUPERSCRIPTS[digit] = character;

/** For plain text: `10<sup>2</sup>` becomes 10². What has no raised form stays as it is. */
export const replaceSupTagHtmlToSuperscript = (text: string): string =>
  text.replace(/<sup\b[^>]*>(.*?)<\/sup>/gis, (_, raised: string) =>
    parseHtmlEntities(raised).replace(
      /TM|SM|./gis,
      (part) => SUPERSCRIPTS[part] ?? SUPERSCRIPTS[part.toUpperCase()] ?? part,
    ),
  );

/** Native texts have no raised letters: a note's number must not read as a part of the price before it. */
export const raiseNotes = (html: string): string =>
  html.replace(/<sup\b[^>]*>(?:\d[\d, ]*|TM|SM)<\/sup>/gi, replaceSupTagHtmlToSuperscript);

/** The carrier's text for a place that draws no markup. What customers have written is never read so. */
export const plainText = (text = ""): string => {
  const lines = raiseNotes(text).replace(/<br\s*\/?>|<\/p\s*>(?!\s*$)/gi, "\n");
  return parseHtmlEntities(lines.replace(new RegExp(TAG, "gi"), ""));
};

/** For a text that goes between tags or into a quoted attribute. */
export const escapeHtml = (text: string): string =>
  text.replace(/[&<>"']/g, (letter) => `&#${letter.charCodeAt(0)};`);

/** A value as the source of a page's script: no text in it can end the script. */
export const asScriptValue = (value: unknown): string => JSON.stringify(value).replaceAll("<", "\\u003c");
