/**
 * The English words shared by the call assistant's parts; their shape is the type the Spanish ones
 * must match.
 */
export const en = {
  callAssistantCommon: {
    unknownCaller: "Unknown",
    loading: "Loading",
    unknownErrorTitle: "Unknown Error",
    unknownErrorText: "An unknown error occurred.",
    notDone: "That didn’t work",
    tryAgain: "Your call assistant couldn’t be changed. Please try again in a moment.",
    lookAgain: "Your call assistant may have changed. Look again in a moment.",
  },
};
