/**
 * Shapes the reports of page loads and link clicks, with fixed values around the names and paths
 * given.
 */
export const pageReport = (friendlyPageName: string, path: string) => ({
  pageLoad: {
    friendlyPageName,
    locationUrl: `/myquarvelapp/virtual/${path}`,
    pageFunction: "Account Management",
    lineOfBusiness: "Crossproduct",
    flowCode: "NA",
  },
});

export const linkClick = (linkName: string, linkDestinationUrl: string) => ({
  linkName,
  linkPosition: "Body",
  linkDestinationUrl,
});
