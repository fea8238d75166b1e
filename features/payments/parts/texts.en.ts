/**
 * Holds the English wording of the payment parts as one nested constant. The Spanish constant is
 * typed by `typeof en`, so a key added, renamed or dropped here stops that file from compiling
 * until it follows. Names in double braces such as `{{amount}}` are slots to be filled at run time
 * and must keep their spelling. A key that ends in `Plain` gives its message without an amount
 * slot.
 */
export const en = {
  paymentParts: {
    terms: "Terms and conditions",
    gotIt: "Got it",
    securityCode: "Security code",
    codeOnBack: "Most cards have 3 digits on the back.",
    codeOnFront: "American Express has 4 digits on the front.",
    details: "Payment details",
    needHelp: "Need help with this payment?",
    contactUs: "Contact us",
    sent: {
      and: "{{first}} and {{last}}",
      underWay: "Your payment of {{amount}} is on its way. We'll show what is left once we know.",
      underWayPlain: "Your payment is on its way. We'll show what is left once we know.",
      unknownTitle: "Your payment may have gone through",
      unknown:
        "We didn't get a confirmation for {{amount}}. Check your payment history before you pay again. A new payment can take a day to show there.",
      unknownPlain:
        "We didn't get a confirmation. Check your payment history before you pay again. A new payment can take a day to show there.",
      mayBePaid: "Your earlier payment of {{amount}} may have gone through.",
      mayBePaidPlain: "Your earlier payment may have gone through.",
      payOnWeb: "Pay on the web",
      made: "You have paid {{amount}}. It may not be counted here yet.",
      madeOrScheduled: "You have paid or scheduled {{amount}}. It may not be counted here yet.",
      madePlain: "You have made a payment. It may not be counted here yet.",
    },
  },
};
