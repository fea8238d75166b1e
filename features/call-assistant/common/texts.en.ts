export const en = {
  callAssistantCommon: {
    unknownCaller: "Unknown",
    loading: "Loading",
    notDone: "That didn’t work",
    tryAgain: "Please try again in a moment.",
  },
};
