/**
 * English words of the welcome page, grouped by the card they belong to. The object's type is the
 * pattern for the Spanish texts, and {days} marks where a number goes, as in “12 days left”.
 */
export const en = {
  welcome: {
    welcomeQuarvel: "Welcome to myQuarvel",
    welcomeQuarvelSubText: "Phones, home internet and bills in one place",
    signIn: "Sign in",
    search: "Search",
    join: {
      title: "Bring your world together",
      subtitle: "Try our network on your own phone with an eSIM.",
      link: "Visit the shop",
      start: "Start your trial",
    },
    enrolled: {
      title: "Your Quarvel trial",
      goOn: "Pick up where you left off.",
      daysLeft: "{days} days left",
      lastDay: "Less than a day left",
      over: "Your trial has ended.",
      link: "See your trial",
      registered: "You're registered. The eSIM is still to be installed.",
      install: "Install it",
    },
  },
};
