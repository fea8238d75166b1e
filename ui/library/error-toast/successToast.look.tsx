/*
 * Shows a success toast after mounting, with `autoHide` off so that it stays in view. The overlay
 * outlives the page, so unmounting hides the toast.
 */
import { useEffect } from "react";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { QuarvelErrorToast } from "./QuarvelErrorToast";
import { toastOverlay } from "./toastOverlay";

export default function SuccessToast() {
  useEffect(() => {
    toastOverlay.show({ type: "success", text1: "Internet is paused for Theo's tablet", autoHide: false });
    return toastOverlay.hide;
  }, []);
  return (
    <SafeAreaProvider style={{ minHeight: 260 }}>
      <QuarvelErrorToast />
    </SafeAreaProvider>
  );
}
