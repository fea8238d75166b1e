import { Text, type TextProps } from "@quarvel/ui/design-system/text";
import { type ColorKey, useColors } from "@quarvel/ui/design-system/tokens";

interface WordsProps extends Pick<TextProps, "styleName" | "text" | "testID" | "numberOfLines"> {
  color?: ColorKey;
  isCentered?: boolean;
  /** Of a page or a section: screen readers jump from one to the next. */
  isTitle?: boolean;
}

/** A text of the server, in a colour of the palette. One that the server left out takes no room. */
export function Words({ color = "textHeading", isCentered, isTitle, ...props }: WordsProps) {
  const style = {
    color: useColors(color),
    flexShrink: 1,
    ...(isCentered && { textAlign: "center" as const }),
  };
  if (!props.text) return null;
  return <Text {...props} accessibilityRole={isTitle ? "header" : undefined} customStyle={style} />;
}
