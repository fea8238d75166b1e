/**
 * Holds the English texts of the message screens, nested under one `messageCenter` key. Its shape
 * is also the type that the Spanish texts must match, so a key added here is needed there too.
 * Counts come in two forms: a fixed text for one message, and one with a mark such as
 * [[NUM_OF_UNREAD]] that has to be replaced before it is shown. The soft error has a button text,
 * the hard one has none.
 */
export const en = {
  messageCenter: {
    bell: "Messages",
    bellWithUnread: "Messages, some unread",
    loading: "Loading messages",
    refresh: "Refresh messages",
    unread: "Unread",
    noTitleEmail: "Email from Quarvel",
    kinds: { push: "Notification", sms: "Text message", email: "Email" },
    channels: { push: "Push", sms: "Text", email: "Email" },
    sections: {
      today: "Today",
      yesterday: "Yesterday",
      thisWeek: "Last 7 days",
      thisMonth: "Last 30 days",
      older: "Older",
    },
    filters: {
      allSingleButton: "All, 1 message",
      allManyButton: "All, [[NUM_OF_MESSAGES]] messages",
      unreadSingleButton: "Unread, 1 message",
      unreadManyButton: "Unread, [[NUM_OF_UNREAD]] messages",
    },
    errorScreen: {
      soft: { title: "That didn’t load", action: "Give it a moment, then try again.", cta: "Try again" },
      hard: {
        title: "We can’t show your messages",
        action: "Nothing is lost. Check your connection, or come back a little later.",
      },
    },
    gone: { title: "This message isn’t available", action: "Go back to see your other messages." },
    toast: {
      reload: "We couldn’t refresh your messages.",
      change: "We couldn’t update that message.",
      maybeChanged: "We don’t know yet if that message was updated.",
      softErrorText: "Please try again.",
      hardErrorText: "Please come back later.",
    },
  },
};
