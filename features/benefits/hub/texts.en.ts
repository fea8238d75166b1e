/**
 * The hub's English wording, whose shape is also the type that the Spanish texts must match.
 */
export const en = {
  benefitsHub: {
    title: "Benefits",
    button: "Your benefits",
    close: "Close",
    loadingContext: "Getting your benefits…",
    notLoaded: "We can’t load your benefits right now",
    managedByEmployer: "Your employer manages this account and its benefits.",
    wireless: "Wireless",
  },
};
