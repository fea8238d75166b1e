/**
 * Supplies the English wording of the walkthrough; its type sets the keys that the Spanish texts
 * must have, and {step} and {total} are placeholders to keep when rewording.
 */
export const en = {
  walkthrough: {
    step: "{step} of {total}",
    next: "Next",
    done: "Got it",
    skip: "Skip",
    cardTitle: "Take a quick tour",
    cardDescription: "See what you can do in myQuarvel.",
    dismissCard: "Don't show this again",
    home: {
      today: "Your day at a glance",
      todayText: "What needs your attention is at the top of your home page.",
      atHand: "Always at hand",
      atHandText: "Search, your cart and your messages stay at the top of the page.",
    },
  },
};
