/**
 * English texts of the swipe card, whose shape other languages follow.
 */
export const en = { swipe: { delete: "Delete" } };
