/*
 * Lists search results and the customer's history in sections, with a notice beneath when the
 * search failed or found nothing. The keyword and the suggestions come from the parent, the
 * history from its own hook, and both are merged into sections at each render. A tap on a row
 * opens it, may record it in the history, reports it and then tells the parent; removing and
 * clearing go through analytics to the history hook.
 */
import { appConfig } from "@quarvel/core/config";
import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { Space } from "@quarvel/ui/design-system/tokens";
import { Keyboard, SectionList } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import {
  sendDeleteAllAnalyticsEvent,
  sendDeleteItemAnalyticsEvent,
  sendResultClickAnalytics,
} from "../analytics";
import type { SearchItem } from "../history";
import { openResult } from "../openResult";
import { type FlyoutSection, flyoutSections, isRecorded, SearchResultsType } from "../sections";
import { text } from "../texts";
import { useSearchHistory } from "../useSearchHistory";
import type { Suggestions } from "../useSuggestions";
import { NothingFound, SearchFailed } from "./notices";
import { SearchResultItem } from "./SearchResultItem";
import { SearchSectionHeader } from "./SearchSectionHeader";

interface SearchFlyoutProps {
  keyword: string;
  suggestions: Suggestions;
  onResultOpened: () => void;
  testID: string;
}

export function SearchFlyout({
  keyword,
  suggestions: { state, answer, retry },
  onResultOpened,
  testID,
}: SearchFlyoutProps) {
  const isNewSearch = useFeatureFlagEnabled("SVC_ENABLE_NEW_SEARCH");
  const { bottom } = useSafeAreaInsets();
  const { history, addSearchItemToHistory, removeSearchHistoryItem, resetSearchHistory } = useSearchHistory();
  // With an empty keyword the history is passed on even without an answer; with a keyword it has
  // to wait for one.
  const sections = flyoutSections({
    answer,
    // Under a keyword that found no answer, the history would pass for its results.
    history: keyword && !answer ? [] : history,
    historyTitle: text("search.history"),
    siteUrl: appConfig.brenlowBaseUrl,
  });
  // Decides on both the crosses and the clear button: just the history section gets them, and just
  // under the new search.
  const isRemovable = ({ type }: FlyoutSection) => isNewSearch && type === SearchResultsType.HISTORY;

  // `sections` is the list of this render, so the event describes what the customer saw when
  // tapping, even though the history may have changed a line earlier.
  function onLinkItemPress(item: SearchItem, position: number, section: FlyoutSection) {
    openResult(item, !isRecorded(section));
    if (isRecorded(section)) addSearchItemToHistory(item);
    sendResultClickAnalytics({ item, position, section, shown: sections, searchTerm: keyword });
    Keyboard.dismiss();
    onResultOpened();
  }

  // Analytics counts from 1 and the history from 0: removing the first row sends position 1 and
  // drops index 0.
  function remove({ label }: SearchItem, index: number) {
    sendDeleteItemAnalyticsEvent(label, index + 1);
    removeSearchHistoryItem(index);
  }

  function clear() {
    sendDeleteAllAnalyticsEvent();
    resetSearchHistory();
  }

  // Stays false while an answer is pending, after a failure and under an empty keyword, so an
  // empty history isn't reported as a failed search.
  const isNothingFound = state === "answered" && keyword !== "" && sections.length === 0;
  // `handled` lets the first tap on a row work while the keyboard is up, instead of merely closing
  // it. The index in the key keeps rows apart that lead to the same address. History rows get an
  // empty category, which hides that part of the row.
  return (
    <SectionList<SearchItem, FlyoutSection>
      testID={testID}
      sections={sections}
      keyExtractor={({ destinationUrl }, index) => `${index} ${destinationUrl}`}
      initialNumToRender={20}
      stickySectionHeadersEnabled={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={{ paddingHorizontal: Space.lg, paddingBottom: bottom + Space.lg }}
      renderSectionHeader={({ section }) => (
        <SearchSectionHeader title={section.title} onClear={isRemovable(section) ? clear : undefined} />
      )}
      renderItem={({ item, index, section }) => (
        <SearchResultItem
          keyword={keyword}
          label={item.label}
          category={section.type === SearchResultsType.HISTORY ? "" : item.category}
          onItemPress={() => onLinkItemPress(item, index + 1, section)}
          onDelete={isRemovable(section) ? () => remove(item, index) : undefined}
        />
      )}
      ListFooterComponent={
        <>
          {state === "failed" && <SearchFailed onRetry={retry} />}
          {isNothingFound && <NothingFound keyword={keyword} />}
        </>
      }
    />
  );
}
