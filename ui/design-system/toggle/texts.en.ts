/**
 * English words for the two states, under the keys StateLabel asks for.
 */
export const en = { toggle: { on: "On", off: "Off" } };
