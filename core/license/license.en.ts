/**
 * Holds the English license agreement as an ordered list of sections, which `licenseHtml` turns
 * into one string, a heading and a paragraph per section, in the order of this array. The numbers
 * are part of the titles, so inserting or moving a section means renumbering the others by hand,
 * here and in the Spanish list. Titles and texts go into the HTML as they stand, so a character
 * such as an ampersand or an angle bracket has to be written the way HTML expects it. The Spanish
 * list takes its type from this one.
 */
export const english = [
  {
    title: "1. What you may do",
    text: "Quarvel lets you install myQuarvel on phones and tablets that you own or control and use it to look after your own Quarvel services. The permission is personal, cannot be passed on and ends when this agreement ends.",
  },
  {
    title: "2. What you may not do",
    text: "You may not copy, sell, rent or change the app, take it apart to learn how it works except where the law allows it, get around its security, or use it to reach accounts that are not yours.",
  },
  {
    title: "3. Your account",
    text: "Keep your user ID, your password and your phone safe. What is done in the app with your sign-in counts as done by you. Tell us at once if you think that somebody else knows it.",
  },
  {
    title: "4. Payments and orders",
    text: "When you pay a bill or order something in the app, the terms of that payment or order apply as well. You see them before you confirm.",
  },
  {
    title: "5. Your data",
    text: "The app sends us what it needs to serve you: who you are, your device, and with your permission your location. Our privacy policy says what we keep, for how long, and how you can object.",
  },
  {
    title: "6. Network and charges",
    text: "The app uses your data plan unless you are on Wi-Fi. Message and data rates may apply. We cannot promise that the app works everywhere and at every moment.",
  },
  {
    title: "7. Updates",
    text: "We may change the app, and we may ask you to update it before you go on, for example to keep your account safe.",
  },
  {
    title: "8. Other people's software",
    text: "Parts of the app come from others under their own licenses, which go before this agreement for those parts.",
  },
  {
    title: "9. Warranty and liability",
    text: "The app is offered as it is. As far as the law allows, Quarvel is not liable for indirect damage or lost data. Rights that the law gives you as a consumer stay untouched.",
  },
  {
    title: "10. End of this agreement",
    text: "You can end this agreement at any time by removing the app. We may end it if you break it. Your service agreement with Quarvel goes on either way.",
  },
];
