/*
 * Shows its children in a sliding platform modal that fills the screen, on a ground in the theme's
 * card colour. The close button comes before the children in the tree but is positioned absolutely
 * with a z-index, so it takes no room from them and stays on top. The component holds no state:
 * the close button and the system's close request are reported through separate callbacks, and the
 * modal goes once the owner turns `isVisible` off.
 */
import { useColors } from "@quarvel/ui/theme";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import {
  ModalTransparentHeaderOverContent,
  type ModalTransparentHeaderOverContentProps,
} from "./ModalTransparentHeaderOverContent";
import { ModalFullTestIds } from "./modalTestIds";
import { QuarvelModal, type QuarvelModalProps } from "./QuarvelModal";

interface ModalFullProps extends Pick<QuarvelModalProps, "setToastMessagesFuncs"> {
  isVisible: boolean;
  /** The close button was pressed. */
  onCancelClick?: () => void;
  /** The phone's back button, or Escape. */
  modalCloseRequest?: () => void;
  /**
   * `cancelClick` is left out because `onCancelClick` supplies it, set after the spread.
   */
  transparentHeaderOverContentConfig?: Omit<ModalTransparentHeaderOverContentProps, "cancelClick">;
  children?: ReactNode;
}

/** Content over the whole screen, with a close button that floats over it. */
export function ModalFull({
  isVisible,
  onCancelClick,
  modalCloseRequest,
  transparentHeaderOverContentConfig,
  setToastMessagesFuncs,
  children,
}: ModalFullProps) {
  const { FLOATING_CARD } = useColors();
  return (
    <QuarvelModal
      visible={isVisible}
      onRequestClose={modalCloseRequest}
      animationType="slide"
      setToastMessagesFuncs={setToastMessagesFuncs}
    >
      <View
        testID={ModalFullTestIds.modalContainer}
        style={[styles.screen, { backgroundColor: FLOATING_CARD }]}
      >
        <ModalTransparentHeaderOverContent
          {...transparentHeaderOverContentConfig}
          cancelClick={onCancelClick}
        />
        {children}
      </View>
    </QuarvelModal>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
