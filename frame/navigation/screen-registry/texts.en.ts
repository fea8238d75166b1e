/**
 * English words for a page that is loading or didn't open; the type of this table is what the
 * other languages are checked against.
 */
export const en = {
  screenLoad: {
    loading: "Loading",
    title: "This page didn’t open",
    advice: {
      notLoaded: "Check your connection and try again.",
      notDrawn: "Something in it can’t be shown right now.",
    },
    retry: "Try again",
    back: "Go back",
  },
};
