/*
 * Shows an open bottom sheet with a header, one line of text and two action buttons. `isVisible`
 * is fixed and no close callback is given, so the sample holds no state.
 */
import { Text } from "@quarvel/ui/design-system/text";
import { Space } from "@quarvel/ui/design-system/tokens";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { Modal } from "./Modal";
import { ModalActionButtons } from "./ModalActionButtons";

/**
 * Fixed screen size and insets, so the sample doesn't depend on the device it is drawn on.
 */
const METRICS = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 47, left: 0, right: 0, bottom: 34 },
};

export default function BottomSheetLook() {
  // BottomSheet reads its insets from this provider; the bottom 34 is added to Space.lg under its
  // content.
  return (
    <SafeAreaProvider initialMetrics={METRICS}>
      <Modal
        variation="bottomSheet"
        isVisible
        headerText="Set downtime"
        accessibilityCloseButtonLabel="Close"
      >
        <Text
          styleName="bodyBaseRegular"
          text="Devices in this group are offline during downtime."
          customStyle={{ paddingHorizontal: Space.lg, paddingBottom: Space.lg }}
        />
        <ModalActionButtons
          customStyle={{ paddingHorizontal: Space.lg }}
          primaryButton={{ text: "Save" }}
          secondaryButton={{ text: "Not now" }}
        />
      </Modal>
    </SafeAreaProvider>
  );
}
