export const en = {
  welcome: {
    title: "Welcome to myQuarvel",
    subtitle: "Phones, home internet and bills in one place",
    signIn: "Sign in",
    search: "Search",
    trialTitle: "Bring your world together",
    trialText: "Try our network on your own phone with an eSIM.",
    trialLink: "Start your trial",
    shopTitle: "Shop",
    shopText: "Phones, plans and home internet",
  },
};
