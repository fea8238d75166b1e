export const TEXT_FIELD_TEST_IDS = {
  container: "textField-container",
  inputWrapper: "textField-input-wrapper",
  input: "textField-input",
  label: "textField-label",
  error: "textField-error",
  supplementary: "textField-supplementary",
  suggestionList: "textField-suggestion-list",
  suggestionItem: "textField-suggestion-item",
};
