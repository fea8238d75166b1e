export const en = {
  callAssistantScreening: {
    endedTitle: "Screened call",
    notLoaded: "We can’t load this call right now",
  },
};
