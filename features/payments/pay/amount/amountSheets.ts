/*
 * Holds what the two amount sheets share: their props, their styles and the change from one to the
 * other.
 */
import { SheetManager } from "@quarvel/ui/library/sheet";
import { Spacing } from "@quarvel/ui/theme";
import { StyleSheet } from "react-native";
import type { PaymentPageData } from "../page/usePageData";
import type { AmountChoice, ChosenAmount } from "./amountRules";

export interface AmountSheetProps {
  data: PaymentPageData;
  amount: ChosenAmount;
  onSave: (amount: AmountChoice) => void;
}

/** What a sheet is hidden with when the customer did not cancel it. */
export const GOES_ON = "goesOn";

/**
 * Waits for the first sheet to hide before it shows the second. The payload tells the first one's
 * close handler that this was no cancel.
 */
export async function switchSheets(from: string, to: string): Promise<void> {
  await SheetManager.hide(from, GOES_ON);
  await SheetManager.show(to);
}

export const sheetStyles = StyleSheet.create({
  body: { gap: Spacing.S, paddingTop: Spacing.L, paddingHorizontal: Spacing.L, paddingBottom: Spacing.M },
  centred: { textAlign: "center" },
});
