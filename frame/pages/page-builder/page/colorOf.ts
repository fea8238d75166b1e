import type { ColorKey, Palette } from "@quarvel/ui/design-system/tokens";

/** The colour that the server names, or another if it is none of the palette's. */
export const colorOf = (colors: Palette, name: string | undefined, otherwise: ColorKey): string =>
  name && Object.hasOwn(colors, name) ? colors[name as ColorKey] : colors[otherwise];
