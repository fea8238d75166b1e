export const en = {
  headerTitles: {
    WelcomeMessage: "Welcome",
    BillBreakdown: "Bill Breakdown",
  },
  billAndPayment: {
    headerCancelBtnLabel: "Cancel",
  },
  billAndPaymentZidaruduLabels: {
    managePaymentMethods: "Payment methods",
    selectPaymentMethod: "Choose a payment method",
  },
  appHeader: {
    close: "Close",
  },
};
