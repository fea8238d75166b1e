export const en = {
  callAssistantHistory: {
    notLoaded: "We can’t load your calls right now",
    topicRejected: "Later calls on this topic are rejected.",
  },
};
