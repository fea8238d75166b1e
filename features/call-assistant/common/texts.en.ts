export const en = {
  callAssistantCommon: {
    unknownCaller: "Unknown",
    loading: "Loading",
    unknownErrorTitle: "Unknown Error",
    unknownErrorText: "An unknown error occurred.",
    notDone: "That didn’t work",
    tryAgain: "Please try again in a moment.",
  },
};
