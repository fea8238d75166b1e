/*
 * Shows BottomModalPopup in its CLOSE form, with the worded button below the content. The content
 * pads itself, as the popup adds no space at its sides.
 */
import { TextWithStyle } from "@quarvel/ui/library/text";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { BottomModalPopup, BottomModalPopupButtonType } from "./BottomModalPopup";

/**
 * Given up front, these let the provider draw its children at once, with fixed insets, instead of
 * waiting for a measurement.
 */
const METRICS = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 47, left: 0, right: 0, bottom: 34 },
};

export default function PopupSheet() {
  return (
    <SafeAreaProvider initialMetrics={METRICS}>
      <BottomModalPopup isVisible buttonType={BottomModalPopupButtonType.CLOSE} closeBtnTitle="Close">
        <TextWithStyle
          styleName="headingBold"
          text="Cost details"
          customStyle={{ padding: 16, paddingTop: 24 }}
        />
        <TextWithStyle
          styleName="bodyRegular"
          text="Plan, taxes and fees are paid each month."
          customStyle={{ paddingHorizontal: 16 }}
        />
      </BottomModalPopup>
    </SafeAreaProvider>
  );
}
