/*
 * Draws the entries as a radio group in which each row has a ring, a title and a label. The list
 * keeps no choice of its own: a press hands the row's action to onChoose, and the dot moves only
 * when the caller passes entries with other selected flags.
 */
import type { RingmoatRadioEntry } from "@quarvel/features/security/call-blocking";
import type { RingmoatSettingsToggleAction } from "@quarvel/features/security/names";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { BorderRadius, getStylesWithColorsHook, Spacing, useDeprecatedColors } from "@quarvel/ui/theme";
import { View } from "react-native";
import SelectableButton from "./SelectableButton";

interface RadioListProps {
  /**
   * Rows appear in this order. The action of each entry is its React key, so no two entries may
   * share one.
   */
  entries: readonly RingmoatRadioEntry[];
  onChoose: (action: RingmoatSettingsToggleAction) => void;
  /**
   * Blocks all rows at once; the screen sets it while a choice is being saved, so that the choice
   * cannot change under way.
   */
  isDisabled: boolean;
}

export function RadioList({ entries, onChoose, isDisabled }: RadioListProps) {
  const styles = useStyles();
  // The selected colour fills the dot and also replaces the ring's usual border colour, since it
  // comes later in the style array.
  const { SETTINGS_RADIO_SELECTED_BUTTON: selectedColor } = useDeprecatedColors();
  return (
    <View accessibilityRole="radiogroup">
      {entries.map(({ radioButton: { title, label, selected }, option }) => (
        <SelectableButton
          key={option.action}
          disabled={isDisabled}
          underlayColor={styles.pressed.backgroundColor}
          accessibilityState={{ checked: selected }}
          onPress={() => onChoose(option.action)}
          style={styles.row}
        >
          <View style={[styles.ring, selected && { borderColor: selectedColor }]}>
            {selected && <View style={[styles.dot, { backgroundColor: selectedColor }]} />}
          </View>
          <View style={styles.words}>
            <TextWithStyle text={title} styleName="bodyMedium" customStyle={styles.title} />
            <TextWithStyle text={label} styleName="bodySmRegular" customStyle={styles.label} />
          </View>
        </SelectableButton>
      ))}
    </View>
  );
}

/**
 * The negative side margin cancels the side padding, so the ring stays in line with the text above
 * while the pressed ground reaches a little further out. The ring is 24 wide with a border of 2,
 * which leaves 20 inside and so 4 on each side of the 12 wide dot. A radius of half the width
 * makes both round.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: Spacing.S,
    minHeight: 56,
    marginHorizontal: -Spacing.XS,
    paddingHorizontal: Spacing.XS,
    paddingVertical: Spacing.XS,
    borderRadius: BorderRadius.M,
  },
  pressed: { backgroundColor: colors.GRAY_300 },
  ring: {
    width: 24,
    height: 24,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 2,
    borderColor: colors.MEDIUM_EMPHASIS,
    borderRadius: 12,
  },
  dot: { width: 12, height: 12, borderRadius: 6 },
  words: { flex: 1 },
  title: { color: colors.HIGH_EMPHASIS },
  label: { color: colors.MEDIUM_EMPHASIS },
}));
