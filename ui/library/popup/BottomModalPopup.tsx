import { translate } from "@quarvel/core/i18n";
import { getGeneratedTestID } from "@quarvel/core/utils/pure";
import { Button } from "@quarvel/ui/design-system/button";
import { SHEET_REACH } from "@quarvel/ui/design-system/modal";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { QuarvelRNModal } from "@quarvel/ui/library/modal";
import { BorderRadius, Opacity, Spacing, useColors } from "@quarvel/ui/theme";
import type { ReactNode } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { GreyXIcon } from "./GreyXIcon";

export const BottomModalPopupButtonType = { ARROW: "ARROW", CLOSE: "CLOSE", X: "X" } as const;
export type BottomModalPopupButtonType =
  (typeof BottomModalPopupButtonType)[keyof typeof BottomModalPopupButtonType];

export const bottomModalPopupCloseBtnTestId = getGeneratedTestID("CloseBtn", "BottomModalPopup");

export interface BottomModalPopupProps {
  isVisible: boolean;
  onCloseButtonPress?: () => void;
  onBackdropPress?: () => void;
  closeBtnTitle?: string;
  /** An arrow or a cross above the content, or a button with words below it. */
  buttonType?: BottomModalPopupButtonType;
  children?: ReactNode;
}

/** A sheet whose way out the caller chooses. */
export function BottomModalPopup({
  isVisible,
  onCloseButtonPress,
  onBackdropPress,
  closeBtnTitle,
  buttonType = BottomModalPopupButtonType.X,
  children,
}: BottomModalPopupProps) {
  const { FLOATING_CARD } = useColors();
  const { bottom } = useSafeAreaInsets();
  const isBelow = buttonType === BottomModalPopupButtonType.CLOSE;
  const close = { label: closeBtnTitle || translate("genericTexts.closeText"), onPress: onCloseButtonPress };
  return (
    <QuarvelRNModal
      isVisible={isVisible}
      onBackdropPress={onBackdropPress}
      onBackButtonPress={onCloseButtonPress}
      style={styles.place}
      contentStyle={styles.available}
    >
      <View
        style={[
          styles.sheet,
          { backgroundColor: FLOATING_CARD, paddingBottom: bottom + Spacing.M + SHEET_REACH },
        ]}
      >
        {!isBelow && <CloseIcon {...close} isArrow={buttonType === BottomModalPopupButtonType.ARROW} />}
        {children}
        {isBelow && (
          <Button
            {...close}
            variant="secondary"
            testID={bottomModalPopupCloseBtnTestId}
            style={styles.closeBelow}
          />
        )}
      </View>
    </QuarvelRNModal>
  );
}

interface CloseIconProps {
  label: string;
  onPress?: () => void;
  isArrow: boolean;
}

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

const styles = StyleSheet.create({
  place: { justifyContent: "flex-end", margin: 0 },
  available: { maxHeight: "90%" },
  sheet: {
    flexShrink: 1,
    marginBottom: -SHEET_REACH,
    borderTopLeftRadius: BorderRadius.L,
    borderTopRightRadius: BorderRadius.L,
  },
  closeAbove: {
    alignSelf: "flex-end",
    width: 44,
    height: 44,
    margin: Spacing["2XS"],
    alignItems: "center",
    justifyContent: "center",
  },
  centred: { alignSelf: "center" },
  closeBelow: { marginTop: Spacing.M, marginHorizontal: Spacing.M },
});
