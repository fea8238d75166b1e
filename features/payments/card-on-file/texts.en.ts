/**
 * Holds the English wording for the offer to keep a card on file, for its outcomes and for its
 * terms. The Spanish table takes its type from this object, so a key added, renamed or dropped
 * here has to change there too. The legal sentence runs on from its text into the link text, so
 * reword the two together.
 */
export const en = {
  cardOnFile: {
    cardOnFileTitleText: "Your account has no card on file",
    cardOnFileContentText:
      "We only charge a card on file for what you still owe if your service is canceled. Keep the card you just used?",
    cardOnFileLegalText: "By keeping this card on file, you agree to the",
    cardOnFileLegalLinkText: "card on file terms",
    cardOnFileButtonText: "Keep this card on file",
    cardOnFileSuccessText: "Your card is on file.",
    cardOnFileWarningToastTitle: "We couldn't save your card just now",
    cardOnFileWarningToastMessage: "Please try again in a few minutes.",
    cardOnFileErrorToastTitle: "We can't keep this card on file",
    cardOnFileErrorToastMessage: "Your payment isn't affected. You can add another card later.",
    openTitle: "We didn't hear back",
    openText: "Your card may be on file already. You can safely try again.",
    termsTitle: "Terms and conditions",
  },
};
