/**
 * English words of the prompt; their shape also types the Spanish ones.
 */
export const en = {
  callCare: {
    title: "Let's finish this by phone",
    subtitle: "This can't be done in the app for your account. Our team can do it for you.",
    callButtonLabel: "Call customer care",
    cancelButtonLabel: "Not now",
  },
};
