/**
 * Holds the English words of the home cards and the tour. The tour finds a title under the step's
 * name and its description under that name plus "Text", so each step needs both keys.
 */
export const en = {
  alertsCard: { showLess: "Show less", showAll: "Show all {total} alerts" },
  justForYou: { details: "See offer details" },
  homeTour: {
    services: "All your services",
    servicesText: "Your lines and your internet, with their plans and devices.",
    controls: "You’re in control",
    controlsText: "See what is connected, and pause it when it’s time for a break.",
    chat: "Ask us anything",
    chatText: "Get an answer at any hour, or reach a person.",
    messages: "Your messages",
    messagesText: "A dot on the bell means that there is news for you.",
    account: "Bills and settings",
    accountText: "Pay, see past bills and change your settings in your account.",
  },
};
