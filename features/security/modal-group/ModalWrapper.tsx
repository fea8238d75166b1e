/*
 * Puts a group's contents into a full-height sheet and leads the backdrop, the back button and a
 * finished swipe to the same onCloseModal. The sheet hands over its pull gesture, which is
 * attached to the handle alone.
 */
import type { MobileSecurityModalName } from "@quarvel/features/security/names";
import { ModalGrabber } from "@quarvel/ui/design-system/modal";
import { SheetShell } from "@quarvel/ui/library/modal";
import { BorderRadius, Spacing, useColors } from "@quarvel/ui/theme";
import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { GestureDetector } from "react-native-gesture-handler";

interface ModalWrapperProps {
  modalName: MobileSecurityModalName;
  /**
   * While false the wrapper stays mounted with its last content, which gives the sheet something
   * to show as it sinks.
   */
  visible: boolean;
  /**
   * Without it there is no handle and no swipe callback, and the sheet is left to its other ways
   * of closing.
   */
  swipeDirection?: "down";
  onCloseModal: () => void;
  onModalHide?: () => void;
  customModalStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The group's window: a sheet that is pulled down at its handle, so that its contents can scroll. */
export function ModalWrapper(props: ModalWrapperProps) {
  const { modalName, visible, swipeDirection, onCloseModal, onModalHide, customModalStyle, children } = props;
  const backgroundColor = useColors("GRAY_300");
  return (
    <SheetShell
      isFullHeight
      isVisible={visible}
      testID={modalName}
      onBackdropPress={onCloseModal}
      onBackButtonPress={onCloseModal}
      onSwipeComplete={swipeDirection && onCloseModal}
      onModalHide={onModalHide}
      sheetStyle={customModalStyle}
    >
      {(pull) => (
        <>
          {swipeDirection && (
            <GestureDetector gesture={pull}>
              <View style={styles.top}>
                <ModalGrabber customGrabberStyle={[styles.handle, { backgroundColor }]} />
              </View>
            </GestureDetector>
          )}
          {children}
        </>
      )}
    </SheetShell>
  );
}

/**
 * The handle's colour is missing here because it comes from the theme through a hook.
 */
const styles = StyleSheet.create({
  top: { paddingVertical: Spacing.XS },
  handle: { height: 4, borderRadius: BorderRadius.L },
});
