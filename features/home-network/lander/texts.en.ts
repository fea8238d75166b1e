export const en = {
  internetLander: {
    notLoaded: "We couldn't load your internet service",
    noInternet: {
      title: "No home internet yet",
      text: "When you have internet with us, you'll manage it here.",
    },
    forYou: "For you",
  },
};
