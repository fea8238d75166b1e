import { useAppSelector } from "@quarvel/core/store";
import { GET_WBB_FEED_CACHE_KEY } from "@quarvel/features/wbb/names";
import { selectLastFeed, useGetWbbFeedMutation } from "./state";
import type { WbbAnalytics, WbbFeed } from "./wbbFeed";

const slot = { fixedCacheKey: GET_WBB_FEED_CACHE_KEY };

/** The one feed that all screens of the flow share, and the way to ask for another. */
export function useWbbFeed() {
  const [getWbbFeed, { data, error, isLoading, reset }] = useGetWbbFeedMutation(slot);
  return { getWbbFeed, isLoadingFeed: isLoading, wbbFeed: data, error, resetCachedFeed: reset };
}

/** The feed if there is one. While the next is on its way, the last one counts. */
export function useTolerantWbbFeed(): WbbFeed | undefined {
  const [, { data, error, isLoading }] = useGetWbbFeedMutation(slot);
  const lastFeed = useAppSelector(selectLastFeed);
  if (error) return undefined;
  return data ?? (isLoading ? lastFeed : undefined);
}

/** For screens that are shown only once there is a feed: without one it throws, and the flow ends in its fatal page. */
export function useCachedWbbFeed<Selected>(
  select: (feed: WbbFeed & { analytics: WbbAnalytics }) => Selected,
): Selected {
  const feed = useTolerantWbbFeed();
  if (!feed) throw new Error("WBB feed is not cached");
  const { analytics } = feed;
  if (!analytics) throw new Error("cached WBB feed does not contain analytics");
  return select({ ...feed, analytics });
}

export const useCachedWbbAnalytics = (): WbbAnalytics => useCachedWbbFeed(({ analytics }) => analytics);
