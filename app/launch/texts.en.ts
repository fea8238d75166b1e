/**
 * Holds the English words of the launch picture; the type of this object is also the pattern for
 * the other language.
 */
export const en = { launch: { progress: "myQuarvel is starting" } };
