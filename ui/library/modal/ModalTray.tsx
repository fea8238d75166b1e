/*
 * Builds a bottom sheet from `SheetShell`: a fixed top with grabber and action header, and a
 * scroll view below it for the children. Back button, backdrop and pull all end in
 * `modalCloseRequest`, and the tray stays until the owner answers by turning `isVisible` off. The
 * header's actions run their own handlers instead. Scrolling feeds back into the top, which shows
 * its line once content has moved under it.
 */
import { ModalGrabber } from "@quarvel/ui/design-system/modal";
import { BorderRadius, Spacing, useColors } from "@quarvel/ui/theme";
import { type ReactNode, useState } from "react";
import { type AccessibilityRole, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { GestureDetector } from "react-native-gesture-handler";
import Animated, { runOnJS, useAnimatedScrollHandler, useSharedValue } from "react-native-reanimated";
import type { HeaderAction } from "./iconTypes";
import { ModalActionHeader } from "./ModalActionHeader";
import type { ModalShellProps } from "./ModalShell";
import { ModalTrayTestIds } from "./modalTestIds";
import { SheetShell } from "./SheetShell";

interface ModalTrayProps extends Pick<ModalShellProps, "isVisible" | "setToastMessagesFuncs"> {
  /** The tray was pulled down, or the customer went back; the owner turns `isVisible` off. */
  modalCloseRequest?: () => void;
  /** False for a tray that a press beside it must not close. */
  closesOnBackdrop?: boolean;
  leftAction?: HeaderAction;
  rightAction?: HeaderAction;
  title?: string;
  fullScreen?: boolean;
  customChildStyle?: StyleProp<ViewStyle>;
  backDropColor?: string;
  backdropOpacity?: number;
  /** The backdrop is never part of what a screen reader hears: the header's actions close the tray. */
  touchableWithoutFeedbackAccessibility?: boolean;
  /**
   * Falls back to `title`. With neither given, `undefined` travels on to `ModalShell`, whose
   * default is the translated word for a dialog.
   */
  accessibilityLabel?: string;
  accessibilityHeaderLabel?: string;
  accessibilityHeaderRole?: AccessibilityRole;
  children?: ReactNode;
}

/**
 * Height of the page left visible above the highest tray. In a window 844 high the tray shows at
 * most 844 - 80 = 764; the reach that `SheetShell` adds hangs below the lower edge.
 */
const FREE_ABOVE = 80;
/**
 * Inclusive: at an offset of 9 there is no line, at 10 there is.
 */
const SCROLLED_FROM = 10;

/** A sheet with a header of actions over scrolling content. */
export function ModalTray({
  modalCloseRequest,
  closesOnBackdrop = true,
  leftAction,
  rightAction,
  title,
  fullScreen = false,
  customChildStyle,
  backDropColor,
  backdropOpacity,
  touchableWithoutFeedbackAccessibility: _backdropIsSilent,
  accessibilityHeaderLabel,
  accessibilityHeaderRole,
  accessibilityLabel = title,
  children,
  ...shell
}: ModalTrayProps) {
  const { GRAY_300 } = useColors();
  const { isScrolled, onScroll } = useIsScrolled();

  // The pull gesture is attached to the top part alone, so dragging the content scrolls it and
  // doesn't pull the tray down.
  return (
    <SheetShell
      {...shell}
      accessibilityLabel={accessibilityLabel}
      testID={ModalTrayTestIds.modal}
      sheetTestID={ModalTrayTestIds.modalContainer}
      onBackButtonPress={modalCloseRequest}
      onBackdropPress={closesOnBackdrop ? modalCloseRequest : undefined}
      onSwipeComplete={modalCloseRequest}
      backdropColor={backDropColor}
      backdropOpacity={backdropOpacity}
      freeAbove={FREE_ABOVE}
      isFullHeight={fullScreen}
    >
      {(pull) => (
        <>
          <GestureDetector gesture={pull}>
            <View style={[styles.top, isScrolled && { borderBottomColor: GRAY_300 }]}>
              <ModalGrabber customGrabberStyle={[styles.handle, { backgroundColor: GRAY_300 }]} />
              <ModalActionHeader
                testId={ModalTrayTestIds.header}
                leftAction={leftAction}
                rightAction={rightAction}
                title={title}
                accessibilityLabel={accessibilityHeaderLabel}
                accessibilityRole={accessibilityHeaderRole}
              />
            </View>
          </GestureDetector>
          <Animated.ScrollView
            testID={ModalTrayTestIds.scrollContainer}
            onScroll={onScroll}
            scrollEventThrottle={16}
            keyboardShouldPersistTaps="handled"
            style={styles.scroll}
            contentContainerStyle={[styles.content, customChildStyle]}
          >
            {children}
          </Animated.ScrollView>
        </>
      )}
    </SheetShell>
  );
}

/** Whether content has gone under the header, which then draws a line. */
function useIsScrolled() {
  const [isScrolled, setIsScrolled] = useState(false);
  // Copy of the state that the scroll handler can read on the UI thread, where React state isn't
  // up to date.
  const wasScrolled = useSharedValue(false);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => {
    const isNow = contentOffset.y >= SCROLLED_FROM;
    // Scroll events arrive many times a second. Leaving here unless the threshold was crossed
    // keeps React from being called, and the tray from rendering, for every one of them.
    if (isNow === wasScrolled.value) return;
    wasScrolled.value = isNow;
    // A React setter must run on the JS thread, while this handler is a worklet.
    runOnJS(setIsScrolled)(isNow);
  });
  return { isScrolled, onScroll };
}

/**
 * The top has its border from the start, only transparent, so the header doesn't jump by a point
 * when the line appears. The scroll view may shrink but not grow: short content gives a low tray,
 * long content scrolls within the maximum height.
 */
const styles = StyleSheet.create({
  top: { paddingTop: Spacing.XS, borderBottomWidth: 1, borderBottomColor: "transparent" },
  handle: { height: 4, borderRadius: BorderRadius.L },
  scroll: { flexGrow: 0, flexShrink: 1 },
  content: { paddingHorizontal: Spacing.M, paddingBottom: Spacing.M },
});
