/*
 * Holds the index of the shown step and turns the two presses into a move by one step, or into the
 * caller's handler at either end. The step's data, its page load and its clicks are all read
 * through that index, so a click is reported before the index moves on.
 */
import type { LinkClick } from "@quarvel/core/analytics";
import type { TrialPage } from "@quarvel/features/trial/names";
import { reportClick, usePageLoad } from "@quarvel/frame/pages/plain-page";
import { useState } from "react";

export interface WizardOptions<Step extends Reported> {
  steps: readonly Step[];
  handleNextFromLastPage: () => void;
  /** It decides what is reported of the step out. */
  handleBackFromFirstPage: (linkClick?: LinkClick) => void;
}

type Reported = Pick<TrialPage, "analyticsPageLoad" | "continueCta" | "backCta">;

/** Which of several pages in a row is shown. */
export function useWizard<Step extends Reported>(options: WizardOptions<Step>) {
  const { steps, handleNextFromLastPage, handleBackFromFirstPage } = options;
  const [currentStep, setCurrentStep] = useState(0);
  const pageData = steps[currentStep];
  const backClick = pageData?.backCta?.analyticsLinkClick;
  usePageLoad(pageData?.analyticsPageLoad);

  function handlePressNext() {
    reportClick(pageData?.continueCta?.analyticsLinkClick);
    // With three steps, indexes 0 and 1 move on and index 2 calls the handler. An empty list does
    // so at once, as 0 < -1 is false.
    if (currentStep < steps.length - 1) setCurrentStep(currentStep + 1);
    else handleNextFromLastPage();
  }

  function handlePressBack() {
    // Returning here keeps the index from falling to -1.
    if (currentStep === 0) return handleBackFromFirstPage(backClick);
    reportClick(backClick);
    setCurrentStep(currentStep - 1);
  }

  return { currentStep, pageData, stepCount: steps.length, handlePressNext, handlePressBack };
}
