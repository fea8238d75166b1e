export const en = {
  handOff: {
    loading: "Finding your provider",
    errorTitle: "Your service is with another provider",
    errorText: "We can't show where to find your account right now.",
    retry: "Try again",
    signOut: "Sign out",
  },
};
