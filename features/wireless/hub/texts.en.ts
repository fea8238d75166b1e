/**
 * Holds the hub's English words, looked up by dotted keys such as "deviceHub.close". Its type is
 * also the pattern for the Spanish texts, so a key added here must be added there as well.
 */
export const en = {
  deviceHub: {
    seePlanDetails: "See plan details",
    seeCostDetails: "See cost details",
    changePlan: "Change plan",
    cancelService: "Cancel service",
    callService: "Call customer service",
    paidOff: "Yay! You paid off your device.",
    previousLine: "Previous line",
    nextLine: "Next line",
    perMonth: "/mo.",
    close: "Close",
    feature: "Feature",
    bulletPoint: "bullet point",
    costsNotLoaded: { title: "We can’t show your costs right now", message: "Please try again later." },
    checkPassed: "Fine",
    checkFailed: "Needs attention",
    walToast: {
      title: "Your wireless account is locked",
      text: "Unlock it to upgrade this device.",
      cta: "Unlock",
    },
  },
};
