/**
 * English texts; their shape is the model for other languages.
 */
export const en = { modal: { close: "Close", dialog: "Dialog", resize: "Make the sheet higher or lower" } };
