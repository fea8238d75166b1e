/**
 * The English words for a call's page. The part under labels has the shape of ScreeningLabels and
 * is the base over which the labels of the back end are laid, so each one must make sense without
 * them. In the rejectTopic description, [[topic]] is a placeholder: keep it spelled exactly so in
 * each language.
 */
export const en = {
  callAssistantScreening: {
    endedTitle: "Screened call",
    notLoaded: "We can’t load this call right now",
    notRung: { question: "Didn’t your phone ring?", advice: "Then take the call again." },
    labels: {
      status: "Call assistant",
      assistantName: "Your assistant",
      callStarted: "The call has begun",
      callEnded: "The call has ended",
      accept: "Take the call",
      reject: "Reject",
      manageTopics: "Rejected topics",
      transferring: {
        title: "Your phone is about to ring",
        subtitle: "",
        description: "Your assistant puts the caller through.",
      },
      rejectTopic: {
        title: "Reject such calls?",
        description: "Your assistant would reject later calls on “[[topic]]”.",
        yesButton: { title: "Yes, reject them" },
        noButton: { title: "No" },
      },
      topicRejected: "Later calls on this topic are rejected.",
      weHitASnag: "That didn’t work",
      pleaseTryAgainLater: "Please try again in a moment.",
      youSeemToBeOffline: "You seem to be offline",
      icons: {},
    },
  },
};
