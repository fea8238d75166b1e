/**
 * Holds the English startup texts; their shape types the Spanish ones.
 */
export const en = {
  startup: {
    failedTitle: "myQuarvel isn’t working right now",
    failedText: "Check your connection and try again.",
    tryAgain: "Try again",
  },
};
