export const en = {
  notInAppYet: {
    title: "Not in the app yet",
    advice: "You can do this on our website in the meantime.",
    openWebsite: "Open website",
  },
};
