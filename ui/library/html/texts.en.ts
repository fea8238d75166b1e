/**
 * Holds the English texts, whose shape the Spanish ones must match.
 */
export const en = {
  pdfViewer: {
    share: "Share or save",
    notShown: "We can't show this document here. Save it to read it in another app.",
    missing: "We can't show this document right now. Please close it and try again.",
  },
};
