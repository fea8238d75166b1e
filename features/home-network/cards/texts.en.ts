export const en = {
  homeNetworkCards: {
    chooseHome: "Choose a home",
    account: "Account",
    close: "Close",
    trendUp: "Up {percent}%",
    trendDown: "Down {percent}%",
  },
};
