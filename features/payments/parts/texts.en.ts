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
      payOnWeb: "Pay on the web",
      made: "You have paid {{amount}} since.",
      madeOrScheduled: "You have paid or scheduled {{amount}} since.",
      madePlain: "You have made a payment since.",
    },
  },
};
