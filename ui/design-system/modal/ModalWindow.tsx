import type { ReactNode } from "react";
import { Modal as NativeModal, type NativeSyntheticEvent } from "react-native";
import { GestureHandlerRootView } from "react-native-gesture-handler";

interface ModalWindowProps {
  isVisible: boolean;
  /** The phone's back button, or Escape. */
  onRequestClose?: (event: NativeSyntheticEvent<unknown>) => void;
  onShow?: () => void;
  animationType?: "none" | "slide" | "fade";
  /** Browsers say it when the window opens. */
  accessibilityLabel?: string;
  testID?: string;
  children: ReactNode;
}

/** A see-through window above the whole app, in which gestures work too. */
export function ModalWindow({ isVisible, animationType = "none", children, ...rest }: ModalWindowProps) {
  return (
    <NativeModal transparent statusBarTranslucent visible={isVisible} animationType={animationType} {...rest}>
      <GestureHandlerRootView style={{ flex: 1 }}>{children}</GestureHandlerRootView>
    </NativeModal>
  );
}
