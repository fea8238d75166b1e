/**
 * English words of the popup, whose shape other languages must follow.
 */
export const en = {
  popup: {
    errorTitle: "Something isn't working quite right.",
    errorButton: "Got it",
    stayOut: "Stay out",
    goToSupport: "Go to Support page",
  },
};
