export const en = {
  handOff: {
    loading: "Finding your provider",
    title: "Your service is with another provider",
    text: "Your provider has an app or a site of its own. See your bill and your plan there.",
    errorText: "We can't show where to find your account right now.",
    retry: "Try again",
    signOut: "Sign out",
  },
};
