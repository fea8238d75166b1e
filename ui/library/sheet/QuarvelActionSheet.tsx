import { ModalGrabber } from "@quarvel/ui/design-system/modal";
import { type ModalShellProps, SheetShell } from "@quarvel/ui/library/modal";
import { Spacing, useColors } from "@quarvel/ui/theme";
import type { ReactNode } from "react";
import {
  ScrollView,
  type ScrollViewProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from "react-native";
import { GestureDetector } from "react-native-gesture-handler";
import { SheetPayloadContext } from "./sheetPayload";
import { useSheet } from "./useSheet";

export interface QuarvelActionSheetProps
  extends Pick<ModalShellProps, "isSaving" | "setToastMessagesFuncs" | "testID"> {
  /** `SheetManager` shows and hides the sheet by this id. */
  id: string;
  /** Lets the sheet be pulled down by its handle. */
  gestureEnabled?: boolean;
  indicatorColor?: string;
  /** Drawn in place of the handle, and pulls the sheet as it does. */
  CustomHeaderComponent?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  backdropColor?: string;
  /** False keeps the sheet open when the page beside it is pressed. */
  closeOnTouchBackdrop?: boolean;
  /** Told what the sheet was shown with. */
  onOpen?: (payload?: unknown) => void;
  /** Told what the sheet was hidden with; nothing when the customer closed it. */
  onClose?: (payload?: unknown) => void;
  keyboardShouldPersistTaps?: ScrollViewProps["keyboardShouldPersistTaps"];
  delayActionSheetDraw?: boolean;
  /** In milliseconds. */
  delayActionSheetDrawTime?: number;
  accessibilityLabel?: string;
  children?: ReactNode;
}

/** A sheet that any code opens by its id. */
export function QuarvelActionSheet({
  id,
  gestureEnabled = false,
  indicatorColor,
  CustomHeaderComponent,
  containerStyle,
  closeOnTouchBackdrop = true,
  onOpen,
  onClose,
  keyboardShouldPersistTaps = "handled",
  delayActionSheetDraw = false,
  delayActionSheetDrawTime = 0,
  children,
  ...shell
}: QuarvelActionSheetProps) {
  const { GRAY_300 } = useColors();
  const delayMs = delayActionSheetDraw ? delayActionSheetDrawTime : 0;
  const sheet = useSheet(id, { onOpen, onClose, delayMs });

  return (
    <SheetShell
      {...shell}
      isVisible={sheet.isVisible}
      onModalShow={sheet.onShown}
      onModalHide={sheet.onHidden}
      onBackButtonPress={sheet.close}
      onBackdropPress={closeOnTouchBackdrop ? sheet.close : undefined}
      onSwipeComplete={sheet.close}
      sheetStyle={containerStyle}
    >
      {(pull) => (
        <>
          {gestureEnabled && (
            <GestureDetector gesture={pull}>
              {CustomHeaderComponent ? (
                <View>{CustomHeaderComponent}</View>
              ) : (
                <View style={styles.handleArea}>
                  <ModalGrabber customGrabberStyle={{ backgroundColor: indicatorColor ?? GRAY_300 }} />
                </View>
              )}
            </GestureDetector>
          )}
          <ScrollView
            keyboardShouldPersistTaps={keyboardShouldPersistTaps}
            style={styles.scroll}
            contentContainerStyle={styles.content}
          >
            <SheetPayloadContext value={sheet.payload}>{children}</SheetPayloadContext>
          </ScrollView>
        </>
      )}
    </SheetShell>
  );
}

const styles = StyleSheet.create({
  handleArea: { paddingTop: Spacing.S, paddingBottom: Spacing.XS },
  scroll: { flexGrow: 1, flexShrink: 1, flexBasis: "auto" },
  content: { flexGrow: 1 },
});
