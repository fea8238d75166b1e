/**
 * English texts for a choice's spoken position; the index arrives counted from 1.
 */
export const en = { bottomPanel: { selected: "Selected.", position: "tab {index} of {total}." } };
