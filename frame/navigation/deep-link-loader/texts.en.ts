/**
 * English wording of the loader, whose shape other languages must match.
 */
export const en = { deepLinkLoader: { text: "Taking you there…" } };
