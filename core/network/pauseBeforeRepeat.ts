const [SHORTEST_MS, LONGEST_MS] = [300, 1000];

/** Left to chance: what has failed for everybody at once must not be asked again by everybody at once. */
export const pauseBeforeRepeatMs = () => SHORTEST_MS + Math.random() * (LONGEST_MS - SHORTEST_MS);
