/**
 * Holds the English words, whose shape the other languages take as their type.
 */
export const en = { infoBlock: { copy: "Copy" } };
