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
    open: {
      title: "We didn't hear back",
      text: "We don't know yet whether that worked. Look before you try again.",
    },
    offline: { title: "You're offline", text: "Nothing was sent. Connect to the internet and try again." },
  },
};
