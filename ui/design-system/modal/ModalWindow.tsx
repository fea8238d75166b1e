import { Modal as NativeModal } from "@quarvel/platform/modal";
import { ToastMessageProvider, type ToastMessageProviderProps } from "@quarvel/ui/library/toast";
import { type ReactNode, useState } from "react";
import { StyleSheet, View } from "react-native";
import { GestureHandlerRootView } from "react-native-gesture-handler";
import { IsAvoided } from "./KeyboardAvoider";
import { translate } from "./texts";

interface ModalWindowProps {
  isVisible: boolean;
  /** Off for a window that is still visible on its way out; one that fades by itself needs no word. */
  takesPresses?: boolean;
  /** The phone's back button, or Escape. */
  onRequestClose?: () => void;
  onShow?: () => void;
  animationType?: "none" | "slide" | "fade";
  /** Browsers say it when the window opens. */
  accessibilityLabel?: string;
  testID?: string;
  toasts?: Pick<ToastMessageProviderProps, "bottomTabBarHeight" | "toastMessagesFuncs">;
  children: ReactNode;
}

/** A see-through window above the whole app, in which gestures work too. */
export function ModalWindow({
  isVisible,
  takesPresses = isVisible,
  onRequestClose,
  animationType = "none",
  accessibilityLabel = translate("modal.dialog"),
  toasts,
  children,
  ...rest
}: ModalWindowProps) {
  const openings = useOpenings(isVisible);
  return (
    <NativeModal
      // Browsers stack windows in the order in which they were made, not opened.
      key={openings}
      transparent
      statusBarTranslucent
      visible={isVisible}
      onRequestClose={onRequestClose}
      animationType={animationType}
      accessibilityLabel={accessibilityLabel}
      {...rest}
    >
      <GestureHandlerRootView
        // VoiceOver's gesture for "back".
        onAccessibilityEscape={onRequestClose && (() => onRequestClose())}
        style={{ flex: 1 }}
      >
        {/* The page's toasts would lie under this window. */}
        <ToastMessageProvider isInModal={isVisible} {...toasts}>
          <IsAvoided value={false}>{children}</IsAvoided>
        </ToastMessageProvider>
        {!takesPresses && <Shield />}
      </GestureHandlerRootView>
    </NativeModal>
  );
}

/** The second press of a double one would choose again, or choose what moves under the finger meanwhile. */
const Shield = () => <View style={styles.shield} onStartShouldSetResponder={() => true} />;

function useOpenings(isVisible: boolean): number {
  const [state, setState] = useState({ isVisible, openings: 0 });
  if (isVisible !== state.isVisible) {
    setState({ isVisible, openings: state.openings + (isVisible ? 1 : 0) });
  }
  return state.openings;
}

const styles = StyleSheet.create({
  // Browsers switch off a window that fades, but not all that is in it.
  shield: { ...StyleSheet.absoluteFill, pointerEvents: "auto" },
});
