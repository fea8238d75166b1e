/**
 * Holds the English wording of the search, whose type also sets the keys for other languages.
 * Names in double braces are slots that get filled in, as {{keyword}} is with the typed word.
 */
export const en = {
  search: {
    history: "Recently viewed",
    incategory: "in",
    placeholder: "Search Quarvel",
    cancel: "Cancel",
    clearTerm: "Clear search",
    clearHistory: "Clear recently viewed",
    remove: "Remove {{label}}",
    searching: "Searching",
    nothingFound: "No results for “{{keyword}}”",
    nothingFoundAdvice: "Check the spelling or try fewer words.",
    nothingFoundAsk: "Try fewer words, or ask us.",
    chat: "Chat with us",
    failed: "We can’t search right now",
    failedAdvice: "Check your connection and try again.",
    tryAgain: "Try again",
  },
};
