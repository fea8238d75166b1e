export const en = {
  screenLoad: {
    loading: "Loading",
    title: "This page didn’t open",
    advice: "Check your connection and try again.",
    retry: "Try again",
  },
};
