/**
 * English texts for a long legal text, whose shape the Spanish ones must match.
 */
export const en = {
  legal: { notLoaded: "We couldn't load this text.", tryAgain: "Try again", details: "Details" },
};
