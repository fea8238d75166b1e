/**
 * Holds the English words, whose shape the Spanish ones must match.
 */
export const en = { navButtons: { close: "close" } };
