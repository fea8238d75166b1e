export const en = {
  tooltip: { information: "More information", next: "Next", step: "{currentStep} of {totalSteps}" },
};
