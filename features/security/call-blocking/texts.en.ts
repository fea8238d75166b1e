/**
 * Holds the English words that tell whether a call blocking choice was saved.
 */
export const en = {
  callBlocking: {
    unknown: {
      title: "We don't know whether your choice was saved",
      text: "Look at the setting again in a moment.",
    },
    saved: "Your choice is saved",
    notSaved: "We couldn't save your choice",
    tryAgain: "Try again",
  },
};
