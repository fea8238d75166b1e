/**
 * Holds the English words of the case pages, read by keys such as "cases.number". The caller fills
 * the names in braces: a count of 4 gives "4 of 5 stars". Its shape is also the type of the
 * Spanish words.
 */
export const en = {
  cases: {
    notLoaded: "We couldn't load your cases",
    open: "Open",
    closed: "Closed",
    number: "Case {caseNumber}",
    none: "You have no cases",
    noneText: "If something is wrong with a payment or a device, we'll look into it.",
    create: "Create a case",
    unknown: "We can't find this case",
    unknownText: "It isn't among the cases of your accounts.",
    seeCases: "See your cases",
    stars: "{count} of 5 stars",
    reasonsNotLoaded: "We couldn't load the reasons.",
    feedbackNotSent: "We couldn't send your feedback.",
    feedbackSent: "Thanks for your feedback",
    tryAgain: "Try again",
  },
};
