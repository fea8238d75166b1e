/**
 * Holds the English texts and sets the keys that the Spanish ones must have; {score} is filled in
 * by ScoreGauge.
 */
export const en = {
  phoneProtection: {
    noNickname: "Device nickname",
    noNumber: "Device lineNumber",
    notLoaded: "We couldn't load how this phone is protected",
    score: "Score: {score} of 100",
    scorePage: "How the score adds up",
    done: "Done",
    open: "Still open",
    noneBlocked: "No call had to be blocked.",
    openAction: "Open",
    footer: "Protection lowers the risk, but it can't rule it out.",
  },
};
