/** What the home page of every generation reports. */
export const homeAnalytics = {
  pageLoad: {
    friendlyPageName: "Home",
    locationUrl: "/myquarvelapp/virtual/home",
    pageFunction: "Account Management",
    lineOfBusiness: "Crossproduct",
    flowCode: "NA",
  },
};
