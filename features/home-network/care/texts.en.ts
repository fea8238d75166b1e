/**
 * Holds the English words for the gateway restart and the Wi-Fi priority flow. The Spanish texts
 * are typed by this object, so a key added here is needed there too. The keys under `result` must
 * match the restart outcomes, because the result page builds its text keys from them.
 */
export const en = {
  networkCare: {
    start: {
      title: "Restart your gateway",
      text: "Your home will be offline for a few minutes.",
      button: "Restart now",
    },
    restarting: {
      title: "Restarting your gateway",
      text: "This takes a few minutes. You can close this page: the restart goes on.",
    },
    result: {
      back: {
        title: "You're back online",
        text: "Your gateway is back online. Your devices will reconnect by themselves.",
      },
      away: {
        title: "Your gateway is still offline",
        text: "Check its power and its cables, then try again.",
      },
      refused: {
        title: "We couldn't restart your gateway",
        text: "Nothing has changed. Try again in a moment.",
      },
    },
    prioritizing: "Giving {{name}} priority",
    deprioritizing: "Removing priority from {{name}}",
    takesAMoment: "This takes only a moment.",
    priority: "Wi-Fi priority",
    done: "Done",
    tryAgain: "Try again",
    cancel: "Cancel",
  },
};
