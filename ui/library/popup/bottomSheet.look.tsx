/*
 * Shows an open BottomSheetModal with a heading as its content. No close handler is passed, so the
 * sheet stays open whatever is pressed.
 */
import { TextWithStyle } from "@quarvel/ui/library/text";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { BottomSheetModal } from "./BottomSheetModal";

export default function BottomSheetSheet() {
  return (
    <SafeAreaProvider>
      <BottomSheetModal isVisible>
        <TextWithStyle
          styleName="headingBold"
          text="Choose your language"
          customStyle={{ paddingHorizontal: 16 }}
        />
      </BottomSheetModal>
    </SafeAreaProvider>
  );
}
