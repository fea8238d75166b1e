import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { Space } from "@quarvel/ui/design-system/tokens";
import { InfoBlock } from "@quarvel/ui/library/info-block";
import { ToastIconType, type ToastRecord } from "@quarvel/ui/library/toast-model";
import { ToastPlace } from "@quarvel/ui/library/toast-place";
import { Pressable, StyleSheet } from "react-native";
import { useToastMessageLogic } from "./useToastMessageLogic";
import { ZidaruduToastMessage } from "./ZidaruduToastMessage";

const FLAGSHIP_KINDS: readonly (ToastIconType | undefined)[] = [
  ToastIconType.SUCCESS,
  ToastIconType.WARNING,
  ToastIconType.URGENT,
];

/** The design system has toasts for these kinds; the others keep their own icon in the older look. */
const hasFlagshipLook = ({ icon, iconType }: ToastRecord) => !!icon || FLAGSHIP_KINDS.includes(iconType);

export function ToastMessage({ show = true, ...toast }: ToastRecord) {
  return show ? <ShownToast {...toast} /> : null;
}

function ShownToast(toast: ToastRecord) {
  const logic = useToastMessageLogic(toast, useFeatureFlagEnabled("SVC_ZIDARUDU_TOAST"));
  const isFlagship = hasFlagshipLook(toast);
  const hasControls = toast.action || toast.onLinkPress || toast.showCloseButton;
  return (
    <ToastPlace
      ref={toast.shouldFocusUsingAccessibility ? logic.accessibilityRef : undefined}
      testID={toast.testID}
      bottomOffset={logic.bottomOffset}
      words={isFlagship ? undefined : [toast.title, toast.text]}
    >
      {/* Screen readers hear the words, and wait until they are gone. */}
      <Pressable
        accessible={false}
        tabIndex={-1}
        // Not `disabled`, which would count for its buttons and links, too.
        onPress={hasControls ? undefined : toast.handleCloseInfoBlock}
        style={isFlagship && styles.withoutMargins}
      >
        {isFlagship ? (
          <ZidaruduToastMessage {...toast} />
        ) : (
          <OlderToast {...toast} icon={logic.iconToShow} isTextCentered={logic.isTextCenterAlign} />
        )}
      </Pressable>
    </ToastPlace>
  );
}

function OlderToast(toast: ToastRecord & { isTextCentered: boolean }) {
  return (
    <InfoBlock
      errorAlertStyle
      icon={toast.icon}
      title={toast.title}
      text={toast.text}
      isTextCentered={toast.isTextCentered}
      retry={toast.action}
      retryButtonLabel={toast.actionButtonLabel}
      retryPosition={toast.actionPosition}
      linkText={toast.linkText}
      onLinkPress={toast.onLinkPress}
      isLinkBelow={toast.linkTextBottomPosition}
      showCloseButton={toast.showCloseButton}
      handleCloseInfoBlock={() => {
        toast.handleCloseInfoBlock?.();
        toast.onClose?.();
      }}
    />
  );
}

const styles = StyleSheet.create({
  // The design system's notices keep their own distance; here the place does. It takes no presses there:
  // a button may lie below.
  withoutMargins: { marginHorizontal: -Space.xs, marginBottom: -Space.xl, pointerEvents: "box-none" },
});
