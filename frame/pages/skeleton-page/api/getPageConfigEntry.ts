import type { PageConfigEntry, PageSkeleton } from "@quarvel/core/types";

/** The page's settings for one source of data, with the key that they stand under. */
export function getPageConfigEntry({
  skeletonData,
  dataSourceId,
}: {
  skeletonData: PageSkeleton | undefined;
  dataSourceId: string;
}): [key: string, entry: PageConfigEntry] | undefined {
  return Object.entries(skeletonData?.pageConfig ?? {}).find(
    ([key, entry]) => (entry.dataSourceId ?? key) === dataSourceId,
  );
}
