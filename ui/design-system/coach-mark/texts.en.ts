/**
 * English texts of the tour; the names in braces are filled in by the caller.
 */
export const en = {
  coachMark: { back: "back", next: "next", close: "close", step: "{currentStep} of {totalSteps}" },
};
