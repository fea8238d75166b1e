/**
 * English texts of the page builder; their shape types the translations.
 */
export const en = {
  pageBuilder: {
    releaseToRefresh: "Release to refresh",
    refreshing: "Refreshing",
    notRefreshed: "We couldn’t refresh this page",
  },
};
