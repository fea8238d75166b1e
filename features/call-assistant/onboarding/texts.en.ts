export const en = {
  callAssistantOnboarding: {
    notLoaded: "We can’t load the introduction right now",
    close: "Close",
    pause: "Pause",
  },
};
