/**
 * Holds the English texts of the row, the list and the messages. The keys notAccepted and
 * notOnThatDay match what refusalOf returns, and formatPaymentMethod looks up Checking and
 * Savings, so renaming one means changing code too.
 */
export const en = {
  methodChoice: {
    payWith: "Pay with",
    select: "Choose a method",
    title: "Choose a method",
    add: "Add a payment method",
    expired: "This card has expired",
    withPoints: "Can pay with points",
    pointsApplied: "With reward points",
    Checking: "Checking",
    Savings: "Savings",
    notAccepted: {
      title: "This method can’t be used",
      text: "It isn’t accepted for this payment. Please choose another one.",
    },
    notOnThatDay: {
      title: "This method can’t pay on that day",
      text: "Choose another method, or change the payment date.",
    },
    clickToPay: "Click to Pay",
    clickToPayFailed: { title: "Click to Pay didn’t work", text: "Try again, or choose another method." },
  },
};
