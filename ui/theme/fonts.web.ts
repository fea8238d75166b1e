import regular from "@fontsource/geist/files/geist-latin-400-normal.woff2";
import medium from "@fontsource/geist/files/geist-latin-500-normal.woff2";
import bold from "@fontsource/geist/files/geist-latin-700-normal.woff2";
import regularExtended from "@fontsource/geist/files/geist-latin-ext-400-normal.woff2";
import mediumExtended from "@fontsource/geist/files/geist-latin-ext-500-normal.woff2";
import boldExtended from "@fontsource/geist/files/geist-latin-ext-700-normal.woff2";
import { FOCUS_RING_STYLE, keepFocusRingInSight } from "./focusRing";
import { FontsFamily } from "./tokens";

const STYLE_ID = "quarvel-page-style";

const TYPEFACE = {
  [FontsFamily.SANS_REGULAR]: [regular, regularExtended],
  [FontsFamily.SANS_MEDIUM]: [medium, mediumExtended],
  [FontsFamily.SANS_BOLD]: [bold, boldExtended],
};

// The second file of a face is loaded when a text has one of its letters, as names from Central Europe do.
const EXTENDED =
  "U+0100-0130, U+0132-0151, U+0154-02BA, U+02BD-02C5, U+1E00-1EFF, U+2113, U+20A0-20AB, U+20AD-20C0";

const fontFaces = Object.entries(TYPEFACE).flatMap(([name, [file, extended]]) =>
  [`src: url("${file}")`, `src: url("${extended}"); unicode-range: ${EXTENDED}`].map(
    (source) => `@font-face { font-family: "${name}"; font-display: swap; ${source}; }`,
  ),
);

// Each face has its weight drawn in, so the browser must not thicken it again. Pictures take part in the order of
// drawing as views do; otherwise a ground behind them would cover them.
const PAGE_STYLE = `${fontFaces.join("\n")}
:root { font-synthesis: none; }
:where(svg) { position: relative; }
/* Modals hang beside the app's root: they keep to its column too. */
#root ~ div { position: fixed; inset: 0; max-width: 480px; margin: 0 auto; transform: translate(0); pointer-events: none; }
#root ~ div > * { pointer-events: auto; }
${FOCUS_RING_STYLE}`;

/** Gives the page the brand typeface and the ring around what the keyboard has reached. */
export async function loadFonts(): Promise<void> {
  if (!document.getElementById(STYLE_ID)) {
    const style = document.createElement("style");
    style.id = STYLE_ID;
    style.textContent = PAGE_STYLE;
    document.head.append(style);
    keepFocusRingInSight();
  }
  await Promise.allSettled(Object.keys(TYPEFACE).map((name) => document.fonts.load(`16px "${name}"`)));
}

/** Always true: the browser draws texts at once and changes to the typeface when it has arrived. */
export function useFonts(): boolean {
  loadFonts();
  return true;
}
