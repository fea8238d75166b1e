import { DarkColor, LightColor } from "@quarvel/ui/design-system/tokens";
import { TYPEFACE } from "./typeface";

const STYLE_ID = "quarvel-page-style";

const fontFaces = Object.entries(TYPEFACE).map(
  ([name, file]) => `@font-face { font-family: "${name}"; src: url("${file}"); font-display: swap; }`,
);

// Each face has its weight drawn in, so the browser must not thicken it again. Pictures take part in the order of
// drawing as views do; otherwise a ground behind them would cover them.
const PAGE_STYLE = `${fontFaces.join("\n")}
:root { font-synthesis: none; }
:where(svg) { position: relative; }
/* Modals hang beside the app's root: they keep to its column too. */
#root ~ div { position: fixed; inset: 0; max-width: 480px; margin: 0 auto; transform: translate(0); pointer-events: none; }
#root ~ div > * { pointer-events: auto; }
:focus-visible { outline: 2px solid ${LightColor.uiBorderActive}; outline-offset: 2px; }
@media (prefers-color-scheme: dark) { :focus-visible { outline-color: ${DarkColor.uiBorderActive}; } }`;

/** Gives the page the brand typeface and the ring around what the keyboard has reached. */
export async function loadFonts(): Promise<void> {
  if (!document.getElementById(STYLE_ID)) {
    const style = document.createElement("style");
    style.id = STYLE_ID;
    style.textContent = PAGE_STYLE;
    document.head.append(style);
  }
  await Promise.allSettled(Object.keys(TYPEFACE).map((name) => document.fonts.load(`16px "${name}"`)));
}

/** Always true: the browser draws texts at once and changes to the typeface when it has arrived. */
export function useFonts(): boolean {
  loadFonts();
  return true;
}
