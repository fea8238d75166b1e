/*
 * Puts the caller's content into a sheet with one way to close it: an icon above the content or a
 * worded button below. The sheet holds no visibility of its own; presses only call back, and it
 * goes when the caller changes isVisible. Both forms of the close control get the same label and
 * handler.
 */
import { translate } from "@quarvel/core/i18n";
import { getGeneratedTestID } from "@quarvel/core/utils/pure";
import { Button } from "@quarvel/ui/design-system/button";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { SheetShell } from "@quarvel/ui/library/modal";
import { Opacity, Spacing, useColors } from "@quarvel/ui/theme";
import type { ReactNode } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { GreyXIcon } from "./GreyXIcon";

export const BottomModalPopupButtonType = { ARROW: "ARROW", CLOSE: "CLOSE", X: "X" } as const;
export type BottomModalPopupButtonType =
  (typeof BottomModalPopupButtonType)[keyof typeof BottomModalPopupButtonType];

/**
 * Shared by the icon and the worded button. Only one of them is drawn at a time, so the ID still
 * finds a single control.
 */
export const bottomModalPopupCloseBtnTestId = getGeneratedTestID("CloseBtn", "BottomModalPopup");

interface BottomModalPopupProps {
  isVisible: boolean;
  /**
   * Also called for the phone's back button, whichever close control is drawn.
   */
  onCloseButtonPress?: () => void;
  /**
   * Separate from the close handler: a caller that wants a press beside the sheet to close it must
   * pass this too.
   */
  onBackdropPress?: () => void;
  /**
   * Shown as words on the button below, but only read aloud for an icon. An empty string falls
   * back to the generic text.
   */
  closeBtnTitle?: string;
  /** An arrow or a cross above the content, or a button with words below it. */
  buttonType?: BottomModalPopupButtonType;
  /** What the sheet is about, for screen readers. */
  accessibilityLabel?: string;
  children?: ReactNode;
}

/** A sheet whose way out the caller chooses. */
export function BottomModalPopup({
  isVisible,
  onCloseButtonPress,
  onBackdropPress,
  closeBtnTitle,
  buttonType = BottomModalPopupButtonType.X,
  accessibilityLabel,
  children,
}: BottomModalPopupProps) {
  // Only CLOSE goes below; ARROW and X both use CloseIcon.
  const isBelow = buttonType === BottomModalPopupButtonType.CLOSE;
  const close = { label: closeBtnTitle || translate("genericTexts.closeText"), onPress: onCloseButtonPress };
  return (
    <SheetShell
      isVisible={isVisible}
      accessibilityLabel={accessibilityLabel}
      onBackdropPress={onBackdropPress}
      onBackButtonPress={onCloseButtonPress}
    >
      {() => (
        <>
          {!isBelow && <CloseIcon {...close} isArrow={buttonType === BottomModalPopupButtonType.ARROW} />}
          <View style={styles.content}>{children}</View>
          {isBelow && (
            <Button
              {...close}
              variant="secondary"
              testID={bottomModalPopupCloseBtnTestId}
              style={styles.closeBelow}
            />
          )}
        </>
      )}
    </SheetShell>
  );
}

interface CloseIconProps {
  label: string;
  onPress?: () => void;
  isArrow: boolean;
}

/**
 * The arrow is centred over the content, while the cross keeps to the end side. GreyXIcon is
 * called as a function and returns an element, whereas the chevron is drawn as a component.
 */
function CloseIcon({ label, onPress, isArrow }: CloseIconProps) {
  const { GRAY_800 } = useColors();
  return (
    <Pressable
      testID={bottomModalPopupCloseBtnTestId}
      accessibilityRole="button"
      accessibilityLabel={label}
      onPress={onPress}
      style={({ pressed }) => [
        styles.closeAbove,
        isArrow && styles.centred,
        pressed && { opacity: Opacity.L },
      ]}
    >
      {isArrow ? <MyQuarvelIcons.ChevronDown size={24} color={GRAY_800} /> : GreyXIcon()}
    </Pressable>
  );
}

/**
 * The content may shrink when the sheet's height is limited, leaving room for the close control.
 * The 44 point box gives the 24 point chevron and the 32 point cross an equal press area.
 */
const styles = StyleSheet.create({
  content: { flexShrink: 1, paddingBottom: Spacing.M },
  closeAbove: {
    alignSelf: "flex-end",
    width: 44,
    height: 44,
    margin: Spacing["2XS"],
    alignItems: "center",
    justifyContent: "center",
  },
  centred: { alignSelf: "center" },
  closeBelow: { marginBottom: Spacing.M, marginHorizontal: Spacing.M },
});
