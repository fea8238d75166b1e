export const en = {
  pdfViewer: {
    share: "Share or save",
    missing: "We can't show this document right now. Please close it and try again.",
  },
};
