/*
 * Shows a title with the current choice, and opens a bottom sheet of options when pressed. Whether
 * the sheet is open is the one thing kept here. The choice belongs to the caller: a pick goes out
 * through `onChange`, and the row shows it once the caller passes a new `value`.
 */
import { Modal } from "@quarvel/ui/design-system/modal";
import { Touchable } from "@quarvel/ui/library/touchable";
import { Row, Rows } from "@quarvel/ui/page-pieces";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { useState } from "react";
import { type StyleProp, StyleSheet, Text, type TextStyle, View } from "react-native";
import { useConfigScreenStylesWithColors } from "./configScreenStyles";

/**
 * The label is also the React key in the sheet, so labels must differ within one list, even where
 * the values do.
 */
export interface Option<Value = unknown> {
  label: string;
  value: Value;
}

interface DropdownRowProps<Value> {
  title: string;
  /** The label of the option in force. */
  value: string;
  data: readonly Option<Value>[];
  /**
   * Gets the option's value, not its label, and is called even when the option in force is picked
   * again.
   */
  onChange: (value: Value) => void;
  titleStyle?: StyleProp<TextStyle>;
  testID?: string;
}

export function DropdownRow<Value>({
  title,
  value,
  data,
  onChange,
  titleStyle,
  testID,
}: DropdownRowProps<Value>) {
  const shared = useConfigScreenStylesWithColors();
  const { BLUE } = useColors();
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  return (
    <View>
      <Touchable
        testID={testID}
        accessibilityLabel={`${title}: ${value}`}
        onPress={() => setIsOpen(true)}
        style={styles.row}
      >
        <Text style={[shared.rowSubtitle, styles.title, titleStyle]}>{title}</Text>
        <Text style={[shared.rowSubtitle, { color: BLUE }]}>{`${value} ▾`}</Text>
      </Touchable>
      <Modal variation="bottomSheet" isVisible={isOpen} headerText={title} onCloseModal={close}>
        <View style={styles.options}>
          <Rows>
            {data.map((option) => (
              <Row
                key={option.label}
                title={option.label}
                onPress={() => {
                  // Closing is asked for before the caller is told, so an `onChange` that throws
                  // doesn't leave the sheet open.
                  close();
                  onChange(option.value);
                }}
              />
            ))}
          </Rows>
        </View>
      </Modal>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 45, flexDirection: "row", alignItems: "center", gap: Spacing.S },
  title: { flex: 1 },
  options: { paddingHorizontal: Spacing.M },
});
