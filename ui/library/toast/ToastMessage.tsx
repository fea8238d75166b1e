import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { InfoBlock } from "@quarvel/ui/library/info-block";
import type { ToastRecord } from "@quarvel/ui/library/toast-model";
import { ToastPlace } from "@quarvel/ui/library/toast-place";
import { useToastMessageLogic } from "./useToastMessageLogic";

export function ToastMessage({ show = true, ...toast }: ToastRecord) {
  return show ? <ShownToast {...toast} /> : null;
}

function ShownToast(toast: ToastRecord) {
  const logic = useToastMessageLogic(toast, useFeatureFlagEnabled("SVC_ZIDARUDU_TOAST"));
  return (
    <ToastPlace
      ref={toast.shouldFocusUsingAccessibility ? logic.accessibilityRef : undefined}
      bottomOffset={logic.bottomOffset}
      words={[toast.title, toast.text]}
    >
      <OlderToast {...toast} icon={logic.iconToShow} isTextCentered={logic.isTextCenterAlign} />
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
      handleCloseInfoBlock={toast.handleCloseInfoBlock}
    />
  );
}
