export const en = {
  callAssistantTopics: {
    notLoaded: "We can’t load your rejected topics right now",
  },
};
