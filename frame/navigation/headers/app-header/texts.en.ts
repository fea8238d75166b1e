/**
 * Holds the header's English texts, whose shape the Spanish ones follow.
 */
export const en = {
  appHeader: {
    back: "Back",
  },
};
