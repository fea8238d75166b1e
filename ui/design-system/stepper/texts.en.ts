/**
 * The English name a progress bar gets when it has no label.
 */
export const en = { progressStepper: { progress: "Progress" } };
