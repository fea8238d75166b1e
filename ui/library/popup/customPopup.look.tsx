/*
 * Shows an open CustomBottomPopupModal with a title and one sentence. Its required onClose does
 * nothing, so the popup stays up when pressed.
 */
import { TextWithStyle } from "@quarvel/ui/library/text";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { CustomBottomPopupModal } from "./CustomBottomPopupModal";

export default function CustomPopupSheet() {
  return (
    <SafeAreaProvider>
      <CustomBottomPopupModal isVisible onClose={() => {}} titleText="While your gateway restarts">
        <TextWithStyle styleName="bodyRegular" text="Wi-Fi and home phone are away for a few minutes." />
      </CustomBottomPopupModal>
    </SafeAreaProvider>
  );
}
