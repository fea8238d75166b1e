/**
 * Holds the English wording for the loading indicators, grouped by component.
 */
export const en = { loadingIndicators: { loading: "Loading" } };
