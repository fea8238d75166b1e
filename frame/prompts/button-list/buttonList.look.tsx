/*
 * Shows the sheet already open with three buttons, without a link having to be followed.
 */
import { SafeAreaProvider } from "react-native-safe-area-context";
import { ButtonListActionSheet, buttonListSheet } from ".";

/**
 * Given up front, so that the provider can draw its children without waiting for a measurement.
 */
const METRICS = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 47, left: 0, right: 0, bottom: 34 },
};

const buttons = ["Bring my own phone", "Shop for a new phone", "Add a tablet or watch"]
  .map((title) => `button-list-button-title=${encodeURIComponent(title)}&button-list-button-action=/shop`)
  .join("&");

// Runs as the module loads, so the sheet is visible from the first render.
buttonListSheet.show({ link: { url: `native://buttonListActionSheet?${buttons}` } });

export default function ButtonListLook() {
  return (
    <SafeAreaProvider initialMetrics={METRICS}>
      <ButtonListActionSheet />
    </SafeAreaProvider>
  );
}
