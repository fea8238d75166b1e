export const en = {
  callAssistantLander: {
    notLoaded: "We can’t load your call assistant right now",
    states: { ACTIVE: "Your call assistant is on", PAUSED: "Your call assistant is paused" },
    invitation: {
      title: "Your call assistant is off",
      description: "It can answer your calls and ask callers what they want.",
      button: { title: "Set it up" },
    },
  },
};
