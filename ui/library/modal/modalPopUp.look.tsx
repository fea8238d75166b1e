/*
 * Shows the popup with all its parts; `isVisible` is constant and no handlers are given, so it
 * stays open.
 */
import { SafeAreaProvider } from "react-native-safe-area-context";
import { ModalPopUp } from "./ModalPopUp";

export default function ModalPopUpSheet() {
  return (
    <SafeAreaProvider>
      <ModalPopUp
        isVisible
        title="Remove this device?"
        message="It goes offline at once. You can add it again later."
        primaryButton={{ text: "Remove" }}
        secondaryButton={{ text: "Keep it" }}
      />
    </SafeAreaProvider>
  );
}
