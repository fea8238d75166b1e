/*
 * Provides the close and back buttons of a sheet. Each is an icon without visible words, so its
 * accessibility label is what a screen reader announces; the caller supplies the one for going
 * back. hitSlop extends the touch area beyond the icon.
 */
import { IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { Pressable } from "react-native";
import { text } from "./texts";

export const SheetCloseButton = ({ onPress }: { onPress(): void }) => (
  <Pressable role="button" accessibilityLabel={text("locations.close")} hitSlop={Space.xs} onPress={onPress}>
    <MyQuarvelIcons.CloseCircleFilled size={IconSize._LG} colorKey="uiButtonsPrimaryBg" />
  </Pressable>
);

export const SheetBackButton = ({ label, onPress }: { label: string; onPress(): void }) => (
  <Pressable role="button" accessibilityLabel={label} hitSlop={Space.sm} onPress={onPress}>
    <MyQuarvelIcons.ChevronLeft size={IconSize._MD} colorKey="uiButtonsPrimaryBg" />
  </Pressable>
);
