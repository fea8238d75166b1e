/**
 * English words of the search bar; their shape binds the translations.
 */
export const en = { searchBar: { search: "Search", clear: "Clear", cancel: "Cancel" } };
