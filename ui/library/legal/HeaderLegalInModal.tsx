/*
 * Stacks an optional grabber, a close button and the children, and listens for the back button
 * while it is mounted. The close button calls `onDismiss`, the back button calls
 * `handleBackButton`; a sheet that wants both to close it has to pass both.
 */
import { onBack } from "@quarvel/platform/app-state";
import { ModalGrabber } from "@quarvel/ui/design-system/modal";
import { IconSize } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { CloseButton } from "@quarvel/ui/library/nav-buttons";
import { Spacing } from "@quarvel/ui/theme";
import { type ReactNode, useEffect, useRef } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";

type HeaderLegalInModalProps = {
  onDismiss: () => void;
  /** Android's back button, as long as the sheet shows. */
  handleBackButton?: () => void;
  customStyleWrapper?: StyleProp<ViewStyle>;
  hideNotch?: boolean;
  children?: ReactNode;
};

/** The head of a sheet with a legal text, and the text below it. */
export function HeaderLegalInModal({
  onDismiss,
  handleBackButton,
  customStyleWrapper,
  hideNotch = false,
  children,
}: HeaderLegalInModalProps) {
  // Renewed on each render, so the listener, which is registered once, calls the current handler
  // and not the one from the first render.
  const latest = useRef(handleBackButton);
  latest.current = handleBackButton;
  // What `onBack` returns serves as the effect's cleanup on unmount.
  useEffect(
    () =>
      onBack(() => {
        latest.current?.();
        // Without a handler the answer is false, so the press is not claimed here.
        return Boolean(latest.current);
      }),
    [],
  );
  return (
    <View style={customStyleWrapper}>
      {!hideNotch && <ModalGrabber />}
      <CloseButton
        onPress={onDismiss}
        customIcon={<MyQuarvelIcons.CloseCircleFilled size={IconSize._LG} colorKey="uiButtonsPrimaryBg" />}
        customContainerStyle={styles.close}
      />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  close: { alignSelf: "flex-end", padding: Spacing.XS, paddingTop: Spacing.XS, marginRight: Spacing.M },
});
