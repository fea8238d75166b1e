import { TextWithStyle } from "@quarvel/ui/library/text";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { type StyleProp, type TextStyle, View, type ViewStyle } from "react-native";

export type SectionProps<Style = ViewStyle> = {
  title?: string;
  /** False while every card of the section is gone or out of date. */
  hasItems?: boolean;
  customStyle?: StyleProp<Style>;
};

export type SectionHeaderProps = SectionProps<TextStyle> & { hasDarkBackground?: boolean };

/** The title over a section of cards. A style of the caller's stands in place of the header's own. */
export function SectionHeader({
  title,
  hasItems,
  customStyle,
  hasDarkBackground = false,
}: SectionHeaderProps) {
  const { ALWAYS_WHITE, MEDIUM_EMPHASIS } = useColors();
  if (!title || hasItems === false) return null;
  const ownStyle: TextStyle = {
    color: hasDarkBackground ? ALWAYS_WHITE : MEDIUM_EMPHASIS,
    marginVertical: Spacing.XS,
    marginHorizontal: Spacing.M,
    marginBottom: Spacing.M,
  };
  return (
    <TextWithStyle
      styleName="eyebrowMedium"
      text={title}
      accessibilityRole="header"
      customStyle={customStyle ?? ownStyle}
    />
  );
}

/** The gap under a titled section. */
export function SectionFooter({ title, hasItems, customStyle }: SectionProps) {
  if (!title || hasItems === false) return null;
  return <View testID="sectionFooter" style={[{ marginBottom: Spacing.XL }, customStyle]} />;
}
