export const en = {
  pageBuilder: { releaseToRefresh: "Release to refresh", refreshing: "Refreshing" },
};
