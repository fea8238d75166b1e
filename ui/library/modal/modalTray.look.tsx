/*
 * Shows an open tray with an icon on each side of its title and content too short to scroll, so
 * the sheet is only as high as it needs.
 */
import { TextWithStyle } from "@quarvel/ui/library/text";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { IconTypes } from "./iconTypes";
import { ModalTray } from "./ModalTray";

/**
 * Fixed starting insets for the provider; the bottom 34 goes into the sheet's lower padding.
 */
const METRICS = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 47, left: 0, right: 0, bottom: 34 },
};

export default function ModalTraySheet() {
  return (
    <SafeAreaProvider initialMetrics={METRICS}>
      <ModalTray
        isVisible
        title="Payment terms"
        leftAction={{ iconType: IconTypes.LEFT_ARROW }}
        rightAction={{ iconType: IconTypes.SHARE }}
      >
        <TextWithStyle
          styleName="bodyRegular"
          text="We take the amount due from your card on the day that you chose."
        />
      </ModalTray>
    </SafeAreaProvider>
  );
}
