/**
 * English wording for modals; its shape is the type for translations.
 */
export const en = { modalHeader: { share: "Share", next: "Next", dialog: "Dialog" } };
