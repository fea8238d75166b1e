/*
 * Writes a short text on a pill. BadgeContainer draws the pill, while the text colour comes from
 * the same badgeLook that the container uses, so one variant decides both. Props that Badge does
 * not name go on to the container untouched.
 */
import { TextWithStyle } from "@quarvel/ui/library/text";
import { useColors } from "@quarvel/ui/theme";
import type { StyleProp, TextStyle } from "react-native";
import { BadgeContainer, type BadgeContainerProps } from "./BadgeContainer";
import { badgeLook } from "./getBadgeVariants";

export type BadgeProps = Omit<BadgeContainerProps, "children"> & {
  text?: string;
  customTextStyle?: StyleProp<TextStyle>;
  /** Without one the text grows as far as the customer wants. */
  maxFontSizeMultiplier?: number;
  numberOfLines?: number;
  upperCase?: boolean;
};

/** A word or two on a pill. */
export function Badge({
  text,
  customTextStyle,
  maxFontSizeMultiplier,
  numberOfLines = 1,
  upperCase = true,
  ...container
}: BadgeProps) {
  const colors = useColors();
  // Needed whatever upperCase says, since the label is in capitals either way: "Online" with
  // upperCase false shows "Online" and is labelled "ONLINE".
  const capitals = text?.toUpperCase();
  return (
    <BadgeContainer {...container}>
      <TextWithStyle
        styleName="legalMedium"
        text={upperCase ? capitals : text}
        accessibilityLabel={capitals}
        numberOfLines={numberOfLines}
        maxFontSizeMultiplier={maxFontSizeMultiplier}
        customStyle={[badgeLook(colors, container.variant).text, customTextStyle]}
      />
    </BadgeContainer>
  );
}
