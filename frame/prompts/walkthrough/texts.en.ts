export const en = {
  walkthrough: {
    step: "{step} of {total}",
    next: "Next",
    done: "Got it",
    skip: "Skip",
    cardTitle: "Take a quick tour",
    cardDescription: "See what you can do in myQuarvel.",
    dismissCard: "Don't show this again",
  },
};
