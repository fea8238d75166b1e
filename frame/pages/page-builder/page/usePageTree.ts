import { useFreshInFront } from "@quarvel/frame/navigation/focus";
import { useGetPageInfiniteQuery } from "@quarvel/frame/pages/page-builder/api";
import type { PageRequest } from "@quarvel/frame/pages/page-builder/registry";
import realTimeUpdateService from "@quarvel/frame/pages/real-time-updates";
import { useMemo } from "react";
import { hasKnownCards } from "./isKnownCard";

/** A page as far as it has come from the server. */
export function usePageTree(request: PageRequest, refetchEnabled = true) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: the age counts when the page is asked for
  const refetchOnMountOrArgChange = useMemo(() => realTimeUpdateService.longestAge(), [request]);
  const query = useGetPageInfiniteQuery(request, { refetchOnMountOrArgChange });
  useFreshInFront(query, refetchEnabled);
  const { currentData, isFetching, isFetchingNextPage, isError, error, hasNextPage, fetchNextPage, refetch } =
    query;
  const sections = useMemo(
    () => currentData?.pages.flatMap((page) => page.sections ?? []).filter(hasKnownCards),
    [currentData],
  );
  return {
    sections,
    analytics: currentData?.pages[0]?.analytics,
    isFetching,
    isFetchingMore: isFetchingNextPage,
    /** True until another attempt has succeeded. */
    hasFailed: !currentData && error !== undefined,
    error,
    isEmpty: !isFetching && !hasNextPage && sections?.length === 0,
    /** After a failure the customer's next move tries again, not the page by itself. */
    canGoOn: hasNextPage && !isFetching && !isError,
    loadMore: () => {
      if (hasNextPage && !isFetching) fetchNextPage();
    },
    refetch,
  };
}
