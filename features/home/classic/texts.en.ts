/**
 * Holds the English words of the welcome centre. Names in double braces are filled in by the
 * caller, and the keys under `updated` are put together at run time from a unit and "one" or
 * "many", so renaming one breaks a lookup.
 */
export const en = {
  welcomeCenter: {
    goodMorning: "Good morning",
    goodAfternoon: "Good afternoon",
    goodEvening: "Good evening",
    goodNight: "Good night",
    ofCards: "{{position}} of {{total}}",
    dismissRudu: "Dismiss",
    isNew: "New",
    updating: "Updating…",
    notUpdated: "We couldn’t load your messages.",
    tryAgain: "Try again",
    updated: {
      second: { one: "Updated just now", many: "Updated just now" },
      minute: { one: "Updated 1 minute ago", many: "Updated {{amount}} minutes ago" },
      hour: { one: "Updated 1 hour ago", many: "Updated {{amount}} hours ago" },
      day: { one: "Updated 1 day ago", many: "Updated {{amount}} days ago" },
    },
  },
};
