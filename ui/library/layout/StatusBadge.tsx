/*
 * Centres a short text in a rounded container that screen readers meet as one element, labelled
 * with the same text. The caller may restyle both the container and the text, except for the
 * container's background and border colour.
 */
import { TextWithStyle } from "@quarvel/ui/library/text";
import { BorderRadius, Spacing } from "@quarvel/ui/theme";
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from "react-native";

export type StatusBadgeProps = {
  text?: string;
  /** Of the pill and its border, whatever the container's style says. */
  color?: string;
  customContainerStyle?: StyleProp<ViewStyle>;
  customTextStyle?: StyleProp<TextStyle>;
};

/** A status as a word on a coloured pill. */
export function StatusBadge({ text, color, customContainerStyle, customTextStyle }: StatusBadgeProps) {
  // The colour stands last in the style list so that it wins. As border and background share it,
  // the border shows as 1.5 more units of pill around the padding.
  return (
    <View
      accessible
      accessibilityLabel={text}
      testID="statusBadge"
      style={[styles.pill, customContainerStyle, { backgroundColor: color, borderColor: color }]}
    >
      <TextWithStyle
        testID="statusBadgeText"
        text={text}
        styleName="legalMedium"
        customStyle={[styles.text, customTextStyle]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    alignItems: "center",
    justifyContent: "center",
    paddingVertical: 2,
    paddingHorizontal: Spacing.XS,
    borderWidth: 1.5,
    borderRadius: BorderRadius.XL,
  },
  text: { textAlign: "center" },
});
