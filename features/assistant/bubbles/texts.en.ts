/**
 * Holds the English section texts, whose shape the Spanish ones must share.
 */
export const en = {
  assistantSections: { loading: "Loading", tryAgain: "Please try again." },
};
