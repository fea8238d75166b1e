/*
 * Shows a small popup with its close icon and both buttons for looking at; `visible` is fixed and
 * no handler is given, so pressing something does not close it.
 */
import { Text } from "@quarvel/ui/design-system/text";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { Modal } from "./Modal";

export default function PopupModalLook() {
  return (
    <SafeAreaProvider>
      <Modal
        variation="popup"
        visible
        size="small"
        showCloseIcon
        showActionButtons
        primaryButton={{ text: "Restart" }}
        secondaryButton={{ text: "Cancel" }}
      >
        <Text styleName="headingLgBold" text="Restart your gateway?" />
        <Text text="Your home is offline for about five minutes." />
      </Modal>
    </SafeAreaProvider>
  );
}
