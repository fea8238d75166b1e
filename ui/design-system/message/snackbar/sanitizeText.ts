/**
 * Trims both ends of a text; undefined becomes an empty string.
 */
export const sanitizeText = (text?: string) => text?.trim() ?? "";
