/**
 * Holds the browser's English texts under one key, read by path as in "inAppBrowser.title"; its
 * shape is also the type of the Spanish ones.
 */
export const en = {
  inAppBrowser: {
    closeButtonText: "Close",
    title: "Quarvel",
    loading: "Loading page",
    failedTitle: "This page didn’t open",
    failedText: "Check your connection and try again.",
    retry: "Try again",
    chat: "Chat",
    newMessage: "new message",
    back: "Back",
    forward: "Forward",
    foreignPage: "This page is from another site",
    downloading: "Downloading",
    otherApp: { title: "This page wants to open another app", open: "Open", cancel: "Cancel" },
  },
};
