/**
 * Holds the English word that ends TextButtonWithStyle's spoken label on phones.
 */
export const en = { buttonLinks: { button: "button" } };
