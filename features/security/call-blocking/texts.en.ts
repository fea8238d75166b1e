export const en = {
  callBlocking: {
    offline: { title: "You're offline", text: "Connect to the internet and try again." },
    unknown: {
      title: "We don't know whether your choice was saved",
      text: "Look at the setting again in a moment.",
    },
    saved: "Your choice is saved",
    notSaved: "We couldn't save your choice",
    tryAgain: "Try again",
  },
};
