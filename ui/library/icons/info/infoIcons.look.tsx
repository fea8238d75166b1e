/*
 * Lays out the card, cheque and status pictures on one sheet, over the theme's card colour. The
 * second calendar is given no status and so shows the orange cross, while the last icon is called
 * without arguments and keeps its own size and colour key.
 */
import { Spacing, useColors } from "@quarvel/ui/theme";
import { View } from "react-native";
import { CalendarWithStatusIcon } from "./CalendarWithStatusIcon";
import { redXCircleIcon } from "./calendarIcons";
import { checkSlipBankAccount, checkSlipRouting, cvv3Digits, cvv4Digits } from "./infoPictures";

export default function InfoIconsSheet() {
  const { FULL_WIDTH_CARD } = useColors();
  return (
    <View style={{ padding: Spacing.L, gap: Spacing.M, backgroundColor: FULL_WIDTH_CARD }}>
      <View style={{ flexDirection: "row", gap: Spacing.M }}>
        {cvv3Digits()}
        {cvv4Digits()}
      </View>
      {checkSlipRouting()}
      {checkSlipBankAccount()}
      <View style={{ flexDirection: "row", gap: Spacing.XL }}>
        <CalendarWithStatusIcon statusIconType="GreenCheckedCircle" />
        <CalendarWithStatusIcon />
        {redXCircleIcon()}
      </View>
    </View>
  );
}
