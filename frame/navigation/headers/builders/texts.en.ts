/**
 * Holds the English header texts, whose shape the Spanish ones follow.
 */
export const en = {
  headerTitles: {
    WelcomeMessage: "Welcome",
  },
  billAndPayment: {
    headerCancelBtnLabel: "Cancel",
  },
  appHeader: {
    close: "Close",
  },
};
