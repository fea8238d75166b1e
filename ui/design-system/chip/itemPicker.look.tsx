/*
 * Shows the picker sheet open, with the second of three devices chosen. No handlers are passed, so
 * a press changes nothing.
 */
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { ItemPickerBottomSheet } from "./ItemPickerBottomSheet";

/**
 * With initial metrics the provider draws its children at once; without them it would wait until
 * the insets are measured.
 */
const METRICS = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 47, left: 0, right: 0, bottom: 34 },
};

/**
 * The third device has neither description nor image, to show a card with a title alone.
 */
export default function ItemPickerLook() {
  return (
    <SafeAreaProvider initialMetrics={METRICS}>
      <ItemPickerBottomSheet
        visible
        selectedIndex={1}
        imageFallback={<MyQuarvelIcons.Smartphone size={48} colorKey="iconNeutralSubtle" />}
        itemData={{
          modalTitle: "Choose a device",
          modalDescription: "Your trade-in credit depends on it.",
          item: [
            { id: "1", title: "Jane's phone", description: "(555) 014-7723", imageUrl: "" },
            { id: "2", title: "Leo's phone", description: "(555) 014-7724", imageUrl: "" },
            { id: "3", title: "Another device" },
          ],
        }}
      />
    </SafeAreaProvider>
  );
}
