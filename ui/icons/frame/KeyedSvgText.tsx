import { SvgText } from "@quarvel/ui/icons/picture";
import { type ThemeColorKey, useColors } from "@quarvel/ui/theme";
import type { ComponentProps } from "react";

type KeyedSvgTextProps = Omit<ComponentProps<typeof SvgText>, "xml"> & {
  document: (color: string) => string;
  color?: string;
  /** The palette's colour for a picture without a colour of its own. */
  colorKey: ThemeColorKey;
};

/** An SVG document in a colour that follows the scheme. */
export function KeyedSvgText({ document, color, colorKey, ...root }: KeyedSvgTextProps) {
  const keyed = useColors(colorKey);
  return <SvgText {...root} xml={document(color || keyed)} />;
}
