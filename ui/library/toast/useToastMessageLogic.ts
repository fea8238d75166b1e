import { useAccessibilityFocus } from "@quarvel/core/utils/hooks";
import { getToastIcon, type ToastRecord } from "@quarvel/ui/library/toast-model";
import { Spacing } from "@quarvel/ui/theme";
import type { View } from "react-native";

const FOCUS_DELAY_MS = 250;

/** What both looks of a toast work out from its record. */
export function useToastMessageLogic(toast: ToastRecord, isZidaruduToastEnabled: boolean) {
  const accessibilityRef = useAccessibilityFocus<View>(FOCUS_DELAY_MS);
  const { isIconHidden, showCloseButton, linkText, onLinkPress, action } = toast;
  const hasOnlyWords = !showCloseButton && !linkText && !onLinkPress;
  return {
    accessibilityRef,
    iconToShow: isIconHidden ? undefined : getToastIcon(toast.iconType),
    isTextCenterAlign: !!isIconHidden && hasOnlyWords,
    bottomOffset: (toast.bottomTabBarHeight ?? 0) + Spacing.M + (toast.toastPosition ?? 0),
    /** The short notice of the design system has room for one line and no control. */
    isToastV2: isZidaruduToastEnabled && hasOnlyWords && !action,
  };
}
