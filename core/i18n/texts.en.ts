/** Words that many rooms share. What only one room says stands in that room. */
export const en = {
  genericTexts: {
    closeText: "Close",
    cancelText: "Cancel",
    clearText: "Clear",
    yesLabel: "Yes",
    noLabel: "No",
  },
  headerRightButton: { cancel: "Cancel", save: "Save" },
  headerIconsAccessibilitylabel: { back: "Back", search: "Search" },
  loading: { spinner: "Loading", pleaseWaitText: "Please wait" },
  errorMessage: {
    text: "Something went wrong",
    subText: "Please try again in a little while.",
    text4xxError: "We couldn't do that",
    tryAgainLabel: "Try again",
  },
  errorPage: {
    errorPageTitle: "This didn't load",
    errorPageText: "Something went wrong on our side. Please come back a little later.",
  },
  generalErrorModal: { titleText: "Something went wrong", btnText: "OK" },
};
