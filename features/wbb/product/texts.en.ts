/**
 * English texts of the product pages, grouped by the place that shows them and asked for by path,
 * such as "wbbProduct.gotIt". The Spanish texts take their type from this object, so a key added,
 * renamed or removed here has to change there as well. {street} is a gap for an address and must
 * keep its spelling in each language.
 */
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
      contentMessage: "There is no offer for your address right now.",
    },
  },
  rewardLegalModal: {
    termsConditions: "Terms and conditions",
    longLegal: "Conditions apply. Read the offer's terms, or ask us before you order.",
  },
  wbbNoServiceAddress: {
    title: "We don't know your address yet",
    description: "Velora is sold by address, and there is none on your account.",
    ok: "OK",
  },
  wbbChangeAddress: {
    title: "Velora isn't available there yet",
    titleOf: "Velora isn't available at {street} yet",
    advice: "You can also try another address.",
    servedAt: "You have Velora at {street}",
    adviceWhereServed: "To have it at another address too, check whether we sell it there.",
    failed: "We couldn't check that address. Please try again.",
    check: "Check address",
  },
};
