/**
 * Holds the English words for a failed page and another try.
 */
export const en = {
  skeletonPage: { notLoaded: "We can’t load this page right now", retry: "Try again" },
};
