export const en = {
  callAssistantLander: {
    notLoaded: "We can’t load your call assistant right now",
  },
};
