/**
 * Holds the English words of the pause, limit and failure messages, looked up by paths such as
 * "homeControls.failure.title". The Spanish texts take their type from this object, so a key
 * added, renamed or removed here has to change there as well. "[[X]]" marks the place of a number.
 * `undoText` is for a failed resume or unblock, where the internet is still off.
 */
export const en = {
  homeControls: {
    apostrophes: "apostrophes",
    pause: {
      title: "Pause internet",
      description: {
        profile: "How long should the devices of this profile stay offline?",
        device: "How long should this device stay offline?",
        cellular: "How long should this line go without data?",
      },
      duration: { HALF_HOUR: "30 minutes", ONE_HOUR: "1 hour", TWO_HOURS: "2 hours", FOUR_HOURS: "4 hours" },
      untilResumed: "Until I resume",
      disclaimer: {
        profile:
          "Phone lines in this profile lose mobile data, too. Calls and texts still work. Resume from a device that isn't paused.",
        device: "You can resume at any time. A phone can still use its mobile data.",
        cellular: "To resume from a paused phone, you may need Wi-Fi. Calls and texts still work.",
      },
    },
    limit: {
      pause: "You can pause up to [[X]] devices. Resume one first.",
      block: "You can block up to [[X]] devices. Unblock one first.",
    },
    failure: {
      title: "Something went wrong",
      text: "Nothing has changed. Please try again.",
      undoText: "The internet is still off. Please try again.",
      stillTitle: "That still didn't work",
      stillText: "Try again later, or contact us.",
    },
  },
};
