/*
 * Lists choices in a bottom sheet and hands the pressed one back whole, so the caller gets its
 * `value` together with the title that was shown. It keeps no state: a press does not close the
 * sheet, and a second press calls `onChoose` again, so closing and ignoring repeats are up to the
 * caller.
 */
import { useThemeContext } from "@quarvel/features/chat/theme";
import { Text } from "@quarvel/ui/design-system/text";
import { BorderRadius, BorderWidth, Opacity, Space } from "@quarvel/ui/design-system/tokens";
import { Pressable, StyleSheet, View } from "react-native";
import { BaseModal, type DialogProps } from "./BaseModal";
import { text } from "./texts";

export interface DateChoice {
  title: string;
  /**
   * Not read here; it goes back to the caller as it came.
   */
  value?: unknown;
}

interface DateSelectorProps extends DialogProps {
  /**
   * The titles are also the rows' React keys, so they must differ within one list.
   */
  choices: DateChoice[];
  onChoose: (choice: DateChoice) => void;
}

/** The times at which a technician can come. */
export function DateSelector({ choices, onChoose, ...dialog }: DateSelectorProps) {
  const { colors } = useThemeContext();
  return (
    <BaseModal {...dialog} modalHeader={text("chatDialogs.chooseTime")}>
      <View style={styles.list}>
        {choices.map((choice) => (
          <Pressable
            key={choice.title}
            role="button"
            onPress={() => onChoose(choice)}
            style={({ pressed }) => [
              styles.row,
              { borderColor: colors.borderColor },
              pressed && styles.pressed,
            ]}
          >
            <Text text={choice.title} styleName="bodyBaseMedium" customStyle={{ color: colors.textColor }} />
          </Pressable>
        ))}
      </View>
    </BaseModal>
  );
}

const styles = StyleSheet.create({
  list: { gap: Space.xs },
  row: { padding: Space.md, borderWidth: BorderWidth.md, borderRadius: BorderRadius._12 },
  pressed: { opacity: Opacity._80 },
});
