/**
 * Holds the English words of the account lock, grouped by the step or message they belong to. The
 * Spanish texts are typed by this object, so a key that is added, renamed or removed here must
 * change there too, or the types no longer fit. `{ban}` marks the place of an account's number and
 * has to keep its spelling, which the types can't check because each text is just a string to
 * them. `lock` and `unlock` have the same five keys, so code can pick one of the two and read it
 * in the same way; keep them alike.
 */
export const en = {
  wirelessAccountLock: {
    cancel: "Cancel",
    back: "Back",
    continue: "Continue",
    gotIt: "Got it",
    tryAgain: "Try again",
    account: "Account",
    status: "Status",
    statuses: { Y: "Locked", N: "Unlocked", UNKNOWN: "Status unavailable" },
    notLoaded: { title: "We couldn't load the lock", text: "Nothing has changed on your account." },
    notChanged: "We couldn't change the lock",
    unknown: {
      title: "We couldn't confirm the change",
      text: "Look at the lock again before you retry.",
    },
    notLockable: {
      title: "No line can be locked here",
      text: "The lock is for wireless accounts with a monthly bill.",
    },
    refused: {
      title: "We couldn't confirm it's you",
      ownLine: "Open the app over mobile data on a phone that's on your wireless account.",
      password: "Enter your password again to continue.",
      verify: "Confirm it's you",
      care: "To change the lock, call 611 or visit a store with your ID.",
    },
    accounts: {
      title: "Choose an account",
      subtitle: "Each account has its own lock, which covers all of its lines.",
      name: "Account {ban}",
      noneTitle: "No wireless accounts",
      noneText:
        "The lock is for wireless accounts with a monthly bill, and there is none under this user ID.",
    },
    lock: {
      title: "Lock this account?",
      subtitle: "Until you unlock it, some changes to its numbers and devices are blocked.",
      button: "Lock account",
      swipe: "Swipe to lock account {ban}",
      done: "Account {ban} is locked",
    },
    unlock: {
      title: "Unlock this account?",
      subtitle: "What the lock has blocked will work again. Lock it when you're done.",
      button: "Unlock account",
      swipe: "Swipe to unlock account {ban}",
      done: "Account {ban} is unlocked",
    },
    terms: {
      hint: "Calls, texts, data and payments work as usual.",
      link: "What the lock covers",
      agree: "I agree to the",
      agreeLink: "terms and conditions",
    },
  },
};
