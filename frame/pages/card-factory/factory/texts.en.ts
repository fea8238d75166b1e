/**
 * Holds the English texts, whose shape the Spanish ones must match.
 */
export const en = {
  cardFactory: {
    errorPageTitle: "We can’t load this right now",
    refresh: "Try again",
    tryAgainLater: "Please come back a little later.",
  },
};
