/*
 * Draws a text button whose label doubles as its accessible name. The position picks the label's
 * style from a table, and the colour comes from the caller.
 */
import { TextWithStyle } from "@quarvel/ui/library/text";
import { RetryPositions } from "@quarvel/ui/library/toast-model";
import { Opacity, Spacing } from "@quarvel/ui/theme";
import { Pressable, StyleSheet, type TextStyle } from "react-native";

interface BlockActionProps {
  label: string;
  onPress: () => void;
  color: string;
  position?: RetryPositions;
  labelTestID?: string;
}

/** How a label stands in its place; elsewhere it has some room around it. */
const LABEL_STYLE: Partial<Record<RetryPositions, TextStyle>> = {
  [RetryPositions.RIGHT_ALIGNED]: {},
  [RetryPositions.RIGHT_CENTERED]: { textAlignVertical: "center" },
  [RetryPositions.RIGHT_MULTILINE]: { textAlign: "right" },
};

export function BlockAction({ label, onPress, color, position, labelTestID }: BlockActionProps) {
  // A missing position, or one not in the table, gives undefined and so the roomy padding.
  // RIGHT_ALIGNED gives an empty style, which ?? keeps, so its label gets no padding.
  const placed = position && LABEL_STYLE[position];
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      onPress={onPress}
      hitSlop={Spacing.XS}
      style={({ pressed }) => pressed && styles.pressed}
    >
      <TextWithStyle
        text={label}
        styleName="bodySmMedium"
        testID={labelTestID}
        customStyle={[{ color }, placed ?? styles.roomy]}
      />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  pressed: { opacity: Opacity.L },
  roomy: { paddingVertical: Spacing.XS },
});
