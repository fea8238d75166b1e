/*
 * Loads the suggested topics and shows a shimmer, an error card or the rows, according to one
 * state value. A retry puts that value back to loading, which starts a new request. Topics are
 * reported when seen and again when chosen.
 */
import { useReportOnFocus } from "@quarvel/core/analytics";
import {
  doorwayTestIds,
  SectionErrorCard,
  SectionLoadingShimmer,
  SectionRows,
} from "@quarvel/features/assistant/bubbles";
import {
  type ForYouItem,
  fetchForYouItems,
  vozidiImpression,
  vozidiImpressionClick,
} from "@quarvel/features/assistant/conversation";
import { useEffect, useState } from "react";
import { text } from "../texts";

export function ForYouTopics({ onChoose }: { onChoose: (title: string) => void }) {
  const { topics, retry } = useForYouItems();

  if (topics === "loading") return <SectionLoadingShimmer />;
  if (topics === "failed") {
    return (
      <SectionErrorCard
        testID={doorwayTestIds.ForYouError}
        title={text("assistantScreens.doorway.forYouFailed")}
        description={text("assistantScreens.doorway.forYouAdvice")}
        onAction={retry}
      />
    );
  }

  const rows = topics.map(({ title, analyticsData }) => ({
    title,
    rightIcon: true,
    onPress() {
      // The click is reported first, since onChoose may lead away from this page.
      vozidiImpressionClick(analyticsData);
      onChoose(title);
    },
  }));
  return <SectionRows items={rows} />;
}

function useForYouItems() {
  // Phase and topics share one state, so a list can never stand beside a loading or failed mark.
  const [topics, setTopics] = useState<ForYouItem[] | "loading" | "failed">("loading");
  const isLoading = topics === "loading";

  useEffect(() => {
    if (!isLoading) return undefined;
    const request = new AbortController();
    // An aborted request also rejects. That is ignored, so a request given up at unmount cannot
    // show the error card.
    fetchForYouItems(request.signal).then(setTopics, () => request.signal.aborted || setTopics("failed"));
    return () => request.abort();
  }, [isLoading]);

  // An impression counts for the page that was last reported, so the doorway's own report goes first.
  useReportOnFocus(() => {
    // A string means loading or failed: nothing has been seen yet.
    if (typeof topics === "string") return;
    for (const { analyticsData } of topics) vozidiImpression(analyticsData);
  }, [topics]);

  return { topics, retry: () => setTopics("loading") };
}
