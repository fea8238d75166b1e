export const en = {
  internetLander: {
    notLoaded: "We couldn't load your internet service",
    forYou: "For you",
  },
};
