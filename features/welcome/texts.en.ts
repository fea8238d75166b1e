export const en = {
  welcome: {
    title: "Welcome to myQuarvel",
    subtitle: "Phones, home internet and bills in one place",
    signIn: "Sign in",
    search: "Search",
  },
};
