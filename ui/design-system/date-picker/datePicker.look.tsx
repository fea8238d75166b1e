/*
 * Shows two date pickers to look at: one with a selected day, a dotted day and limits, and one
 * without dates on its own background. The second starts from today, so its picture changes with
 * time.
 */
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { View } from "react-native";
import { DatePicker } from "./DatePicker";

export default function DatePickerSheet() {
  const [sheet, background] = useColors("uiContainersFullWidth", "uiRibbonBackgroundGray");
  return (
    <View style={{ padding: Space.lg, gap: Space.lg, backgroundColor: sheet }}>
      <DatePicker
        selectedDateToMark={new Date(2026, 6, 16)}
        markedDayDate={new Date(2026, 6, 20)}
        firstDateAllowedForSelection={new Date(2026, 6, 8)}
        lastDateAllowedForSelection={new Date(2026, 7, 8)}
      />
      <DatePicker customBackgroundColor={background} />
    </View>
  );
}
