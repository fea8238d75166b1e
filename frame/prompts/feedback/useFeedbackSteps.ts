/*
 * Keeps the step and the checkbox of one opened prompt and turns each press into its effects.
 * Thumbs down only moves on to the second step; the other answers all pass through closeWith,
 * which stores a refusal, reports the click and then leaves.
 */
import { AnalyticsManager, type LinkClick } from "@quarvel/core/analytics";
import { storage } from "@quarvel/core/storage";
import { LinkType } from "@quarvel/frame/navigation/links";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { requestReview } from "@quarvel/platform/store-review";
import { useState } from "react";
import { useAppFeedbackAnalytics } from "./feedbackAnalytics";
import { useGetAppFeedbackKeys } from "./feedbackKeys";
import { useFeedbackInfo } from "./useFeedbackInfo";

/** The way through the prompt, the same in both generations; each leaves the screen in its own manner. */
export function useFeedbackSteps(leave: () => void) {
  const { DONT_SHOW_AGAIN } = useGetAppFeedbackKeys();
  const { feedbackObj } = useFeedbackInfo();
  const analytics = useAppFeedbackAnalytics();
  const [step, setStep] = useState<"entry" | "feedback">("entry");
  const [checkboxSelected, setCheckboxSelected] = useState(false);

  function closeWith(click: LinkClick) {
    // An unticked box writes nothing, so it never sets an earlier refusal back to false. The key
    // belongs to the generation that is switched on.
    if (checkboxSelected) void storage.set(DONT_SHOW_AGAIN, true);
    analytics.linkClickAnalytics(click);
    leave();
  }

  return {
    step,
    checkboxSelected,
    setCheckboxSelected,
    onThumbsDownPress() {
      AnalyticsManager.sendRNLinkClick(analytics.thumbsDownAnalytics);
      setStep("feedback");
    },
    onThumbsUpPress() {
      closeWith(analytics.thumbsUpAnalytics);
      // Whoever likes the app may say so in its store.
      void requestReview().catch(() => false);
    },
    onGiveFeedback() {
      closeWith(analytics.feedbackAnalytics);
      // Without a link in the content the prompt has simply closed.
      const url = feedbackObj.linkUrl;
      if (url) urlNavigationHandler.handleNavigate({ type: LinkType.STATIC_URL, url });
    },
    onNotNow: () => closeWith(analytics.notNowAnalytics),
    // The same cross is reported as a different click on each step.
    onClose: () => closeWith(step === "entry" ? analytics.closeAnalytics : analytics.closeDrawerAnalytics),
  };
}
