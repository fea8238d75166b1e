/*
 * Shows the floating label field empty, filled, and wrong, once with a message and once with an
 * empty one, to compare how each state takes up room.
 */
import { Spacing, useColors } from "@quarvel/ui/theme";
import { View } from "react-native";
import { FloatingLabelInput } from "./FloatingLabelInput";

export default function FormSheet() {
  const { FULL_WIDTH_CARD } = useColors();
  return (
    <View style={{ padding: Spacing.L, gap: Spacing.M, backgroundColor: FULL_WIDTH_CARD }}>
      <FloatingLabelInput label="Serial number" />
      <FloatingLabelInput label="Serial number" value="Q7-4410-2215" />
      <FloatingLabelInput label="Serial number" value="Q7" error errorMessage="It has twelve signs." />
      <FloatingLabelInput label="Serial number" value="Q7" error errorMessage="" />
    </View>
  );
}
