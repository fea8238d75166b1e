/**
 * The English texts of the notification settings, whose shape the Spanish ones must match. The
 * compiler compares the keys but not the words, so placeholders such as `{accountId}` have to be
 * kept the same in both languages by hand.
 */
export const en = {
  notificationSettings: {
    account: "Account",
    accountHeader: "Account: {accountId} {accountType}",
    wireless: "Wireless",
    internet: "Internet",
    push: "Push Notifications",
    emailAndSMS: "Email and text settings",
    loading: "Loading your notification settings",
    notLoaded: "We can’t load your notification settings right now",
    off: "This phone doesn’t let myQuarvel notify you.",
    turnOn: "Turn on notifications",
    empty: {
      title: "Nothing to choose yet",
      text: "Once your service has started, you can choose here what we notify you of.",
    },
    refused: {
      title: "Hmm... Something went wrong",
      text: "We were unable to update your preference. Try again in a few moments.",
      notKnown: "We don't know yet if your preference was updated. Look again in a few moments.",
    },
  },
};
