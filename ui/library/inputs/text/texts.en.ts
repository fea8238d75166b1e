/**
 * English words of the text fields, looked up by dotted keys such as "textInputView.clear".
 */
export const en = { textInputView: { information: "information", clear: "Clear text" } };
