import { Modal } from "@quarvel/platform/modal";
import { StatusBarSigns } from "@quarvel/ui/design-system/status-bar";
import type { ToastFunctions } from "@quarvel/ui/library/toast";
import { ToastMessageProvider } from "@quarvel/ui/library/toast";
import type { ModalProps } from "react-native";
import { GestureHandlerRootView } from "react-native-gesture-handler";

export type QuarvelModalProps = ModalProps & {
  /** The setter of `useToastMessageInsideModal`: its owner can then show toasts inside this modal. */
  setToastMessagesFuncs?: (functions: ToastFunctions) => void;
};

/** The platform's modal, which fills the screen, with toasts of its own. */
export function QuarvelModal({ children, setToastMessagesFuncs, ...modal }: QuarvelModalProps) {
  return (
    <Modal {...modal}>
      <GestureHandlerRootView style={{ flex: 1 }}>
        <ToastMessageProvider isInModal toastMessagesFuncs={setToastMessagesFuncs}>
          <StatusBarSigns />
          {children}
        </ToastMessageProvider>
      </GestureHandlerRootView>
    </Modal>
  );
}
