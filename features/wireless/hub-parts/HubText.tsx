import { TextWithStyle, type TextWithStyleProps } from "@quarvel/ui/library/text";
import { type ThemeColorKey, useColors } from "@quarvel/ui/theme";

type HubTextProps = TextWithStyleProps & { colorKey?: ThemeColorKey };

/** The older kit's text in a colour of its palette. Unlike the kit's, it draws the number 0. */
export function HubText({
  text,
  colorKey = "HIGH_EMPHASIS",
  styleName = "bodyRegular",
  customStyle,
  ...rest
}: HubTextProps) {
  const color = useColors(colorKey);
  return (
    <TextWithStyle
      {...rest}
      text={typeof text === "number" ? String(text) : text}
      styleName={styleName}
      customStyle={[{ color }, customStyle]}
    />
  );
}
