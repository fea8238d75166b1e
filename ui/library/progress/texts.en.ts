/**
 * English default name of a progress bar for screen readers.
 */
export const en = { progressBar: { progress: "Progress" } };
