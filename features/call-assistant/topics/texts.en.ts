/**
 * Holds the English words of the topics sheet and its question; labels and question fill in where
 * the back end sends nothing. "[[topic]]" is replaced when drawn, so it must stay letter for
 * letter.
 */
export const en = {
  callAssistantTopics: {
    notLoaded: "We can’t load your rejected topics right now",
    labels: {
      title: "Rejected topics",
      description: "Your assistant turns calls on these topics away. Remove one to let them through again.",
      noRejectedCalls: {
        title: "No topic is rejected",
        description: "When you turn a call away, you can reject its topic as well.",
      },
      closeButton: "Close",
      removeButton: "Remove [[topic]]",
    },
    question: {
      title: "Allow such calls again?",
      description: "Your assistant would answer later calls on “[[topic]]” and report them to you.",
      yesButton: { title: "Yes, allow them" },
      noButton: { title: "No" },
    },
  },
};
