import { Spacing, useColors } from "@quarvel/ui/theme";
import { View } from "react-native";
import { DefaultCell } from "./DefaultCell";
import { PinCode } from "./PinCode";
import { TextInputArea } from "./TextInputArea";

export default function PinSheet() {
  const { FULL_WIDTH_CARD } = useColors();
  return (
    <View style={{ padding: Spacing.L, gap: Spacing.L, backgroundColor: FULL_WIDTH_CARD }}>
      <PinCode
        cellCount={6}
        pinCode="204"
        cellRenderer={(cell) => <DefaultCell {...cell} isFocused={cell.index === 3} />}
      />
      <PinCode cellCount={6} pinCode="204118" supplementaryText="That code is not right. Try again." />
      <PinCode cellCount={4} pinCode="20" isEnabled={false} />
      <TextInputArea headerText="What happened?" charactersLimit={500} />
    </View>
  );
}
