/**
 * Holds the English words of the onboarding and sets the shape for the Spanish ones, which are
 * typed after it: a key that is added, renamed or removed here must change there too. The entries
 * under "pages" and "notifications" are also read as whole records, so their nesting and names
 * have to follow OnBoardingData and NotificationPage. What the back end sends for a page is laid
 * over these words.
 */
export const en = {
  callAssistantOnboarding: {
    notLoaded: "We can’t load the introduction right now",
    close: "Close",
    pause: "Pause",
    pages: {
      introPage: {
        data: {
          title: "Meet your call assistant",
          subtitle: "It answers your phone and asks callers what they want.",
        },
        continueCta: { title: "Continue" },
      },
      callScreeningPage: {
        data: {
          title: "You decide who gets through",
          subtitle: "Read along while it talks, and take the call or reject it.",
          description: "See how",
        },
        continueCta: { title: "Continue" },
      },
      reportingPage: {
        data: {
          title: "No call is lost",
          subtitle: "You find each call in your history, with what was said.",
        },
        continueCta: { title: "Continue" },
      },
      infoPage: {
        data: { title: "You stay in charge", subtitle: "Pause it or turn it off whenever you like." },
        continueCta: { title: "Continue" },
      },
      activatePage: {
        data: { title: "Shall it begin?", subtitle: "It answers your calls as soon as it is on." },
        continueCta: { title: "Turn it on" },
      },
    },
    notifications: {
      title: "Your call assistant is on",
      description: "Allow notifications to see who is calling.",
      turnOnNotificationsCta: { title: "Turn on notifications" },
      continueCta: { title: "Done" },
      skipCta: { title: "Not now" },
    },
  },
};
