/*
 * Puts a title and a subtitle at the start of a row and a Toggle at its end. The visible texts are
 * hidden from screen readers and joined into the switch's name instead, so the row is read as one
 * control. All other props pass through to the Toggle, which does the switching.
 */
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Toggle, type ToggleProps } from "./Toggle";

/**
 * testID is left out because the switch takes toggleTestId, set after the spread.
 */
type ToggleWithLabelProps = Omit<ToggleProps, "testID"> & {
  labelText?: string;
  /**
   * Joined to the title in the spoken name, as in "Guest network, For friends". A missing text is
   * dropped without a stray comma, and if both are missing the name falls back to the Toggle's
   * label.
   */
  subtitleText?: string;
  subTitleTestId?: string;
  toggleTestId?: string;
  customContainerStyle?: StyleProp<ViewStyle>;
};

/** A row that says what is switched, and the switch at its end. */
export function ToggleWithLabel({
  labelText,
  subtitleText,
  subTitleTestId,
  toggleTestId,
  customContainerStyle,
  ...toggle
}: ToggleWithLabelProps) {
  // When disabled, only the title changes color here; the subtitle keeps its own.
  const { DISABLED, HIGH_EMPHASIS, MEDIUM_EMPHASIS } = useColors();
  return (
    <View aria-disabled={toggle.disabled || undefined} style={[styles.row, customContainerStyle]}>
      <View aria-hidden importantForAccessibility="no-hide-descendants" style={styles.texts}>
        <TextWithStyle
          text={labelText}
          styleName="subtitleMedium"
          customStyle={{ color: toggle.disabled ? DISABLED : HIGH_EMPHASIS }}
        />
        <TextWithStyle
          text={subtitleText}
          styleName="bodySmRegular"
          testID={subTitleTestId}
          customStyle={{ color: MEDIUM_EMPHASIS }}
        />
      </View>
      <Toggle
        accessibilityLabel={[labelText, subtitleText].filter(Boolean).join(", ") || undefined}
        {...toggle}
        testID={toggleTestId}
      />
    </View>
  );
}

/**
 * The texts may shrink, so long ones wrap instead of pushing the switch out of the row.
 */
const styles = StyleSheet.create({
  row: {
    width: "100%",
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    gap: Spacing.M,
  },
  texts: { flexShrink: 1 },
});
