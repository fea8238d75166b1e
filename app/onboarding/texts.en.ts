/**
 * The English texts, whose shape the Spanish ones have to follow.
 */
export const en = {
  firstRun: { skip: "Skip" },
};
