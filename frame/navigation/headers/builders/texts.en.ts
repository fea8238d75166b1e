export const en = {
  headerTitles: {
    WelcomeMessage: "Welcome",
    BillBreakdown: "Bill Breakdown",
  },
  billAndPayment: {
    headerCancelBtnLabel: "Cancel",
  },
  appHeader: {
    close: "Close",
  },
};
