export type { CardVisibilityOptions } from "./displayCounter";
export {
  sendCardViewImpression,
  useReportCardsOnView,
  useResetListItems,
} from "./impressions";
export { LazyList, type LazyListProps, LazyListWrapper, type LazyListWrapperProps } from "./LazyList";
export {
  getFixedListItemsUpdate,
  getNewItems,
  type ListItem,
  type ListItemsDispatch,
  listItemsInitialState,
  listItemsReducer,
  markImpressionSentItems,
  markStaleListItems,
  markViewableListItems,
  resetListItems,
  setListItems,
  updateListItems,
  type ViewableItems,
} from "./listItems";
export {
  getSectionSeparatorKeyIfNeeded,
  isSeparator,
  type ListRow,
  type ListSection,
} from "./sections";
export { renderSectionFooter, renderSectionHeader, renderSectionSeparatorIfNeeded } from "./separators";
export { useAoReportingObject } from "./useAoReportingObject";
export { useCardVisibility } from "./useCardVisibility";
export { useListManager } from "./useListManager";
export { useListSections } from "./useListSections";
export { useListTopPaddingStyle } from "./useListTopPaddingStyle";
export { useScrollUnderHeader } from "./useScrollUnderHeader";
export { getViewabilityConfigCallbackPairs, type ViewableItemsChanged } from "./viewability";
