/*
 * Draws the top row of a window: a title and a round close button. `BottomSheetHeader` is a thin
 * layer over `ModalHeader` that translates the sheet's prop names into the header's own, unless
 * the caller brings a header of its own.
 */
import { Text, type TextProps } from "@quarvel/ui/design-system/text";
import { BorderRadius, IconSize, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import type { ReactNode } from "react";
import { type AccessibilityRole, Pressable, StyleSheet, View } from "react-native";
import { translate } from "./texts";

/**
 * `BottomSheetHeader` passes these on as they are, so both components share one set of names and
 * defaults.
 */
interface HeaderDetails {
  headerNumberOfLines?: number;
  headerTestId?: string;
  modalCloseButtonTestId?: string;
  customHeaderTextStyleName?: TextProps["styleName"];
  accessibilityCloseButtonRole?: AccessibilityRole;
  accessibilityCloseButtonLabel?: string;
}

export interface BottomSheetHeaderProps extends HeaderDetails {
  headerText?: string;
  /** Stands in the place of the whole header, close button included. */
  customHeader?: ReactNode;
  accessibilityHeaderLabel?: string;
  onCloseModal?: () => void;
}

export function BottomSheetHeader({
  headerText,
  customHeader,
  accessibilityHeaderLabel,
  onCloseModal,
  ...details
}: BottomSheetHeaderProps) {
  // Everything else is dropped here, `onCloseModal` too: a custom header has to bring its own way
  // to close. An empty value such as null falls through to the usual header.
  if (customHeader) return customHeader;
  return (
    <ModalHeader
      title={headerText}
      accessibilityLabel={accessibilityHeaderLabel}
      onClose={onCloseModal}
      {...details}
    />
  );
}

interface ModalHeaderProps extends HeaderDetails {
  title?: string;
  accessibilityLabel?: string;
  onClose?: () => void;
}

/**
 * The defaults stand in for `undefined` only, which is also what `BottomSheetHeader` hands over
 * when its caller left a prop out. The close label is looked up while rendering, not once when the
 * module loads.
 */
export function ModalHeader({
  title = "",
  accessibilityLabel,
  onClose,
  headerNumberOfLines,
  headerTestId,
  modalCloseButtonTestId,
  customHeaderTextStyleName = "headingLgBold",
  accessibilityCloseButtonRole = "button",
  accessibilityCloseButtonLabel = translate("modal.close"),
}: ModalHeaderProps) {
  const { textHeading } = useColors();
  return (
    <View style={styles.header}>
      <Pressable
        onPress={onClose}
        hitSlop={Space.xs}
        testID={modalCloseButtonTestId}
        accessibilityRole={accessibilityCloseButtonRole}
        accessibilityLabel={accessibilityCloseButtonLabel}
        style={styles.close}
      >
        <MyQuarvelIcons.CloseCircleFilled size={IconSize._LG} colorKey="uiButtonsPrimaryBg" />
      </Pressable>
      <Text
        styleName={customHeaderTextStyleName}
        customStyle={[styles.title, { color: textHeading }]}
        text={title}
        testID={headerTestId}
        numberOfLines={headerNumberOfLines}
        ellipsizeMode="tail"
        accessibilityRole="header"
        accessibilityLabel={accessibilityLabel}
        allowFontScaling={false}
      />
    </View>
  );
}

/**
 * `flexShrink` makes a long title give way, so that it wraps or is cut at `headerNumberOfLines`
 * and does not push the close button out of the row.
 */
const styles = StyleSheet.create({
  // The close button is read first and stands at the end.
  header: { flexDirection: "row-reverse", justifyContent: "space-between", gap: Space.sm },
  close: { alignSelf: "flex-start", borderRadius: BorderRadius.full },
  title: { flexShrink: 1, alignSelf: "center" },
});
