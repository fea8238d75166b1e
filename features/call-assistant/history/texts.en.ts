/**
 * Holds the English words for the call history, used where the back end sends none. Its shape is
 * also the type that the Spanish texts must match. The keys under `choices` are button types,
 * looked up by name when a button has no title, and "[[label]]" is replaced by a category name.
 */
export const en = {
  callAssistantHistory: {
    notLoaded: "We can’t load your calls right now",
    viewAll: "See all calls",
    topicRejected: "Later calls on this topic are rejected.",
    summary: {
      title: "Your calls",
      noCalls: { title: "No calls yet", description: "You find here what your assistant answers." },
    },
    day: {
      header: { title1: "Your calls", time: "" },
      labels: { thumbsUp: "Well sorted", thumbsDown: "Sorted wrongly" },
      feedbackSheet: {
        title: "Where does this call belong?",
        description: "Your assistant learns from your answer.",
        successMessagesForFeedBack: {
          successReCategorizeTitle: "Moved to “[[label]]”",
          important: "Important",
          blocked: "Rejected",
          uncategorized: "Other calls",
        },
        undoButton: "Undo",
      },
    },
    choices: {
      IMPORTANT: "Important",
      BLOCKED: "Reject such calls",
      UNCATEGORIZED: "Other calls",
      REMOVE_FROM_REJECTED: "Allow such calls",
      CANCEL: "Cancel",
    },
  },
};
