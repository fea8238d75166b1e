export const en = {
  startup: {
    failedTitle: "myQuarvel can't start right now",
    failedText: "Check your connection and try again. Nothing on your account has changed.",
    tryAgain: "Try again",
  },
};
