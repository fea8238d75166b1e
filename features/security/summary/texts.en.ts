/**
 * English words of the summary; `callState` fills `{{lines}}` with 2 or more.
 */
export const en = {
  securitySummary: {
    title: "Mobile security",
    allBlocking: "Spam and fraud calls are blocked on all your lines.",
    oneLineBlocking: "Spam and fraud calls are blocked.",
    oneNotBlocking: "Call blocking is off on 1 line.",
    notBlocking: "Call blocking is off on {{lines}} lines.",
  },
};
