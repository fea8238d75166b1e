import { BorderWidth, useColors } from "@quarvel/ui/design-system/tokens";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Spacing } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";
import { type Cell, Cursor } from "./CodeField";

export type DefaultCellProps = Cell;

export function DefaultCell({ symbol, isFocused }: DefaultCellProps) {
  const [backgroundColor, borderColor] = useColors(
    "uiFormsBackplate",
    isFocused ? "uiFormsStrokeActive" : "uiFormsStrokeNeutral",
  );
  return (
    <View
      testID="defaultCellContainerTestID"
      style={[styles.cell, { backgroundColor, borderColor }, isFocused && styles.focused]}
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
    borderWidth: BorderWidth.borderWidthUIFormsNeutral,
    borderRadius: Spacing.XS,
  },
  focused: { borderWidth: BorderWidth.xl },
});
