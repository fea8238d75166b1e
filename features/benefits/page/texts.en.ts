/**
 * Holds the English button labels, and sets the shape for other languages.
 */
export const en = {
  benefitsPage: { seeTerms: "See terms and conditions", gotIt: "Got it" },
};
