export const en = {
  callAssistantPreferences: {
    notLoaded: "We can’t load your preferences right now",
    back: "Back",
    close: "Close",
  },
};
