export const en = {
  callAssistantScreening: {
    notLoaded: "We can’t load this call right now",
  },
};
