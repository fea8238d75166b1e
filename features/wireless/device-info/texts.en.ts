/**
 * Holds the English texts of the device details page. Its keys also define LabelKey in state.ts
 * and the shape that texts.es.ts must match, so a new key needs a Spanish text too.
 */
export const en = {
  deviceDetailsInfo: {
    detailsHeader: "Details",
    specificationsHeader: "Specifications",
    overviewHeader: "Overview",
    overviewRuduText: "Phone overview",
    featuresHeader: "Features & specs",
    featuresRuduText: "Phone features",
    inTheBoxHeader: "What comes with the device",
    inTheBoxRuduText: "Info about what comes with the device",
    warningsHeader: "Warnings",
    eSimHeader: "eSIM compatible",
    eSimInfo: "You’ll download a digital SIM card to activate your device at home.",
    featuresInnerHeader: "Key features",
    viewAllSpecs: "View all specs",
    somethingWentWrongError: "Something went wrong",
    tryAgainError: "Try again",
  },
};
