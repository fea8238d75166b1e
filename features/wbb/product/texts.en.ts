export const en = {
  wbbProduct: {
    letsGo: "Let's go",
    terms: "Velora terms",
    fullTerms: "See all terms",
    contactSupport: "Contact support",
    gotIt: "Got it",
    readFirst: "Please read the fact sheet and terms first.",
    showMe: "Show me",
    loading: "Loading your offer",
  },
  wbbProductDetailsPage: {
    checkBackLater: {
      title: "Please check back later",
      contentMessage: "We're preparing new offers for your address.",
    },
  },
  rewardLegalModal: {
    termsConditions: "Terms and conditions",
    longLegal:
      "For new Velora customers who order online. Keep your service for 60 days, with no bill past due. We then email you how to claim your card; please do so within 90 days. The card can be used wherever debit cards are taken, and expires after six months. One card for each address.",
  },
  wbbNoServiceAddress: {
    title: "We don't know your address yet",
    description: "Velora is sold by address, and there is none on your account.",
    ok: "OK",
  },
  wbbChangeAddress: {
    title: "Velora isn't available there yet",
    titleOf: "Velora isn't available at {street} yet",
    advice: "Our network grows every month. You can also try another address.",
    servedAt: "You have Velora at {street}",
    adviceWhereServed: "To have it at another address too, check whether we sell it there.",
    failed: "We couldn't check that address. Please try again.",
    check: "Check address",
  },
};
