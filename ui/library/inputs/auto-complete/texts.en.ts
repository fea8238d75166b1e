/**
 * Holds the English words; {count} is filled with the number of suggestions.
 */
export const en = { autoComplete: { showing: "showing {count} autosuggestions" } };
