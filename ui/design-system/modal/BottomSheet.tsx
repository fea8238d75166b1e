import { BorderRadius, BoxShadow, Space, useColors } from "@quarvel/ui/design-system/tokens";
import type { ReactNode } from "react";
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { GestureDetector } from "react-native-gesture-handler";
import Animated from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { KeyboardAvoider } from "./KeyboardAvoider";
import { ModalGrabber } from "./ModalGrabber";
import { BottomSheetHeader, type BottomSheetHeaderProps } from "./ModalHeader";
import { ModalWindow } from "./ModalWindow";
import { pullToClose } from "./pullToClose";
import { Scrim } from "./Scrim";
import { SHEET_REACH, useSheetMotion } from "./sheetMotion";
import { type BottomSheetSize, useBottomSheet } from "./useBottomSheet";

export interface BottomSheetProps extends BottomSheetHeaderProps {
  isVisible: boolean;
  /** The customer asks to close it; the owner turns `isVisible` off. */
  onCloseModal?: () => void;
  /** Takes the place of `onCloseModal` when the sheet is pulled down. */
  onSwipeClose?: () => void;
  /** Takes its place for the phone's way back, or Escape. */
  onBackClose?: () => void;
  /** Keeps the sheet open whatever the customer does, so that a failure finds it with all that was entered. */
  isSaving?: boolean;
  /** False for a sheet that a press beside it must not close. */
  closesOnBackdrop?: boolean;
  onModalShow?: () => void;
  onModalHide?: () => void;
  /** Without it the content decides the height. */
  size?: BottomSheetSize;
  /** The bar by which a sheet is pulled down. */
  showGrabber?: boolean;
  disableScroll?: boolean;
  /** Of the buttons that end a sheet which stays open under a toast: the toast stands above them. */
  footerHeight?: number;
  customContentViewStyle?: StyleProp<ViewStyle>;
  startingOpacity?: number;
  testID?: string;
  children?: ReactNode;
}

export function BottomSheet({
  isVisible,
  onCloseModal,
  onSwipeClose = onCloseModal,
  onBackClose = onCloseModal,
  isSaving = false,
  closesOnBackdrop = true,
  onModalShow,
  onModalHide,
  size,
  showGrabber = true,
  disableScroll = false,
  footerHeight,
  customContentViewStyle,
  startingOpacity = 0,
  testID,
  children,
  ...header
}: BottomSheetProps) {
  const { uiContainersFullWidth } = useColors();
  const { top, bottom } = useSafeAreaInsets();
  const { modalContentStyle } = useBottomSheet(size);
  const motion = useSheetMotion({ isVisible, startingOpacity, onShown: onModalShow, onHidden: onModalHide });
  const paddingBottom = bottom + Space.lg;
  const unlessSaving = (close: (() => void) | undefined) => (isSaving ? undefined : close);
  const pull = pullToClose(motion.translateY, unlessSaving(onSwipeClose));

  return (
    <ModalWindow
      isVisible={motion.isDrawn}
      takesPresses={isVisible}
      onRequestClose={unlessSaving(onBackClose)}
      accessibilityLabel={header.accessibilityHeaderLabel ?? header.headerText}
      toasts={{ bottomTabBarHeight: footerHeight && footerHeight + paddingBottom }}
    >
      <Scrim onPress={closesOnBackdrop ? unlessSaving(onCloseModal) : undefined} style={motion.scrimStyle} />
      <KeyboardAvoider style={[styles.place, { paddingTop: top + Space.md }]}>
        <Animated.View
          testID={testID}
          accessibilityViewIsModal
          onLayout={({ nativeEvent }) => motion.setSheetHeight(nativeEvent.layout.height)}
          style={[
            styles.sheet,
            BoxShadow.shadowOmni,
            reachingBelow(modalContentStyle),
            { backgroundColor: uiContainersFullWidth },
            motion.sheetStyle,
          ]}
        >
          <GestureDetector gesture={pull}>
            <View style={styles.top}>
              {showGrabber && <ModalGrabber />}
              <BottomSheetHeader {...header} onCloseModal={unlessSaving(onCloseModal)} />
            </View>
          </GestureDetector>
          <SheetContent isScrollable={!disableScroll} style={[{ paddingBottom }, customContentViewStyle]}>
            {children}
          </SheetContent>
        </Animated.View>
      </KeyboardAvoider>
    </ModalWindow>
  );
}

const reachingBelow = ({ maxHeight, height }: { maxHeight: number; height?: number }): ViewStyle => ({
  maxHeight: maxHeight + SHEET_REACH,
  height: height && height + SHEET_REACH,
  marginBottom: -SHEET_REACH,
  paddingBottom: SHEET_REACH,
});

interface SheetContentProps {
  isScrollable: boolean;
  style: StyleProp<ViewStyle>;
  children: ReactNode;
}

function SheetContent({ isScrollable, style, children }: SheetContentProps) {
  if (!isScrollable) return <View style={[styles.content, style]}>{children}</View>;
  return (
    <ScrollView style={styles.content} contentContainerStyle={style} keyboardShouldPersistTaps="handled">
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  place: { flex: 1, justifyContent: "flex-end" },
  sheet: {
    flexShrink: 1,
    borderTopLeftRadius: BorderRadius._24,
    borderTopRightRadius: BorderRadius._24,
    overflow: "hidden",
  },
  top: { gap: Space.xs, paddingHorizontal: Space.lg, paddingTop: Space.sm, paddingBottom: Space.md },
  content: { flexShrink: 1 },
});
