/**
 * The English texts of the lander. Their shape is also the type that the Spanish texts have to
 * match, so a key added here must be added there, too.
 */
export const en = {
  callAssistantLander: {
    notLoaded: "We can’t load your call assistant right now",
    paused: "Your call assistant is paused",
    pause: "Pause assistant",
    resume: "Resume assistant",
    switchedOn: {
      title: "Your call assistant is on",
      description: "Its reports and settings can take a few minutes to show here.",
    },
    invitation: {
      title: "Your call assistant is off",
      description: "It can answer your calls and ask callers what they want.",
      button: { title: "Set it up" },
    },
  },
};
