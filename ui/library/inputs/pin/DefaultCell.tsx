import { TextWithStyle } from "@quarvel/ui/library/text";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";
import { type Cell, Cursor } from "./CodeField";

export type DefaultCellProps = Cell;

export function DefaultCell({ symbol, isFocused }: DefaultCellProps) {
  const { BLUE, FORM_FIELD_BG } = useColors();
  return (
    <View
      testID="defaultCellContainerTestID"
      style={[styles.cell, { backgroundColor: FORM_FIELD_BG, borderColor: isFocused ? BLUE : FORM_FIELD_BG }]}
    >
      {isFocused && !symbol ? <Cursor /> : <TextWithStyle text={symbol} styleName="bodyLgRegular" />}
    </View>
  );
}

const styles = StyleSheet.create({
  cell: {
    width: 50.5,
    maxWidth: "100%",
    height: 72,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1.5,
    borderRadius: Spacing.XS,
  },
});
