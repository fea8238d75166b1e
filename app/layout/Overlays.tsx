/*
 * Mounts the shared windows side by side, outside any screen. None of them is given a prop here,
 * so whatever opens one has to reach it by another way, such as the store or a context.
 */
import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { LoginMessagePopup } from "@quarvel/frame/login/screens";
import { ButtonListActionSheet } from "@quarvel/frame/prompts/button-list";
import { CallCareModal } from "@quarvel/frame/prompts/call-care";
import { AppFeedbackModal, DraggableFeedbackButton } from "@quarvel/frame/prompts/feedback";
import { FeatureOverlays } from "@quarvel/frame/register";
import { GenericPopupModalComponent } from "@quarvel/ui/library/popup";

/** The windows that any screen may ask for. */
export function Overlays() {
  // Read at each render and not kept from the first one, as the global header's flag is; a
  // customer who is no tester does not get the button mounted at all.
  const isTester = useFeatureFlagEnabled("SVC_ACCR_ALPHA_USERS_TESTERS");
  // While this flag is off the call-care window is not mounted, so a call that
  // ApplicationErrorHandler asks for has no window here to appear in.
  const hasCallCare = useFeatureFlagEnabled("SVC_ENABLE_DRAVIEL_FILTER_MIDDLEWARE");
  return (
    <>
      <AppFeedbackModal />
      <LoginMessagePopup />
      <GenericPopupModalComponent />
      {isTester && <DraggableFeedbackButton />}
      {hasCallCare && <CallCareModal />}
      <ButtonListActionSheet />
      <FeatureOverlays />
    </>
  );
}
