/*
 * Connects one list item with its data, its list and the page's record. `useCardData` supplies the
 * cards and the state of their request; the hooks after it report views, emptiness and failure,
 * and `CardWrapper` draws the place from the same values. The actions handed to the cards lead
 * back to the list through `dispatch`, or to the record.
 */
import { cardFactory } from "@quarvel/frame/pages/card-factory/factory";
import { useUpdateSkeletonState } from "@quarvel/frame/pages/skeleton-page/context";
import {
  type ListItem,
  type ListItemsDispatch,
  updateListItems,
  useReportCardsOnView,
  useResetListItems,
  type ViewableItems,
} from "@quarvel/frame/pages/skeleton-page/list";
import { subjectKey } from "@quarvel/frame/pages/subject";
import { memo, useContext, useEffect, useMemo } from "react";
import { IsHeldBackContext } from "./CardArrival";
import { useReportFailure } from "./CardFailure";
import { CardPropsContext } from "./CardProps";
import { CardWrapper } from "./CardWrapper";
import { type CardRequestOptions, useCardData } from "./useCardData";
import { useCardsSideEffects, useTellIfEmpty } from "./useCardsSideEffects";

interface SkeletonPageCardWrapperProps {
  item: ListItem;
  page: string;
  request: CardRequestOptions;
  dispatch: ListItemsDispatch;
  viewableItems: ViewableItems;
}

/** A card in a page's list: fetches its data, reports when it is seen and follows the page's events. */
export const SkeletonPageCardWrapper = memo(function SkeletonPageCardWrapper(
  props: SkeletonPageCardWrapperProps,
) {
  const { item, page, request, dispatch, viewableItems } = props;
  const { name, positionIndex = 1, isRemovable, isStale } = item;
  // A held-back card loads out of sight, so it does not count as seen even if the list calls it
  // viewable.
  const isViewable = !useContext(IsHeldBackContext) && !!item.isViewable;
  const data = useCardData(item, request);
  const { subject, cards, isLoading, hasFailed, errorStatus, refetchCard } = data;
  // Starts on the card's code while its data may still be loading. `void` keeps React from taking
  // the result for a cleanup function.
  useEffect(() => void cardFactory.prepareCard(name), [name]);
  useReportCardsOnView({ ...item, isViewable, cards, dispatch, cardName: name });
  useResetListItems({ cards, dispatch, cardName: name });
  useCardsSideEffects(name, isLoading);
  // Without `cards`, as before an answer, this is false; an empty array counts as empty, because
  // `every` is true of it.
  useTellIfEmpty(name, !!cards?.every((card) => !cardFactory.getCard(card, page)));
  useReportFailure(name, hasFailed, data.retryCard);

  const cardProps = useContext(CardPropsContext);
  const updateContextWithCardData = useUpdateSkeletonState();
  const actions = useMemo(() => {
    // `names` is spread last, so a removal replaces the empty `removableItemsNames`, while a
    // dismissible card leaves it empty.
    const leave = (names: object) =>
      dispatch(updateListItems({ removableItemsNames: [], viewableItems, ...names }));
    return {
      refetchCard,
      updateContextWithCardData,
      setDismissibleCard: () => leave({ dismissibleItemsNames: name }),
      onRemove: () => leave({ removableItemsNames: name }),
      onDismiss: () => leave({ removableItemsNames: name }),
    };
  }, [refetchCard, updateContextWithCardData, dispatch, viewableItems, name]);

  // The place stays and goes on listening: an event may bring the card back.
  if (isRemovable || isStale) return null;
  // Positions count from one and indexes from zero: position 3 gives index 2, and an item without
  // a position gets 0.
  const index = positionIndex - 1;
  // A new subject changes the key and mounts the place afresh, so that no state inside it passes
  // from one subject to the next. The actions are spread after `cardProps`, so a page's prop of
  // the same name cannot replace them.
  return (
    <CardWrapper
      key={subjectKey(subject)}
      cardName={name}
      page={page}
      index={index}
      hideOnError={item.hideOnError}
      {...{ cards, isLoading, hasFailed, errorStatus, refetchCard }}
      pageProps={{ ...cardProps, ...actions, positionIndex, isViewable, index }}
    />
  );
});
