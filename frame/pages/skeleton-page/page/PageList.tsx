/*
 * Draws a page's items as one lazy list of cards and separators. ArrivalOrder and WholeFailure
 * stand around the list and receive the same items, and inside them each row and the footer has an
 * in-turn wrapper of its own. The request options and the background reach the rows through the
 * render function, while a separator reads from the shared state which cards are empty.
 */
import { useSkeletonSelector } from "@quarvel/frame/pages/skeleton-page/context";
import {
  isSeparator,
  LazyListWrapper,
  type LazyListWrapperProps,
  type ListItem,
  type ListItemsDispatch,
  type ListRow,
  renderSectionSeparatorIfNeeded,
  type ViewableItems,
} from "@quarvel/frame/pages/skeleton-page/list";
import { type CardRequestOptions, SkeletonPageCardWrapper } from "@quarvel/frame/pages/skeleton-page/wrapper";
import { type ComponentProps, isValidElement, memo, type ReactElement, useCallback, useEffect } from "react";
import { ArrivalOrder, EndInTurn, RowInTurn } from "./ArrivalOrder";
import { WholeFailure } from "./WholeFailure";

interface PageListProps extends Omit<LazyListWrapperProps, "renderItem" | "getRenderItem"> {
  data: ListItem[];
  page: string;
  request: CardRequestOptions;
  onListRender?: () => void;
  errorPage?: ReactElement;
}

/** The page's cards in their sections. */
export function PageList(props: PageListProps) {
  const { page, request, onListRender, errorPage, ListFooterComponent: End, ...list } = props;
  const hasDarkBackground = useSkeletonSelector<boolean | undefined>((state) => state.hasDarkBackground);

  const hasCards = list.data.length > 0;
  // biome-ignore lint/correctness/useExhaustiveDependencies: told once
  useEffect(() => {
    // The effect depends on a boolean: a list that grows from 3 cards to 5 does not call again,
    // but one that empties and fills again does.
    if (hasCards) onListRender?.();
  }, [hasCards]);

  // A new function means new props for the rows, so a caller that builds another `request` object
  // at each render has the cards drawn again each time.
  const getRenderItem = useCallback(
    (dispatch: ListItemsDispatch, viewableItems: ViewableItems) =>
      ({ item }: { item: ListRow }) => (
        <Row {...{ item, hasDarkBackground, page, request, dispatch, viewableItems }} />
      ),
    [hasDarkBackground, page, request],
  );

  // The footer may come as an element or as a component; without one, `end` stays undefined and no
  // wrapper is made.
  const end = End && <EndInTurn>{isValidElement(End) ? End : <End />}</EndInTurn>;
  return (
    <ArrivalOrder items={list.data}>
      <WholeFailure items={list.data} errorPage={errorPage}>
        <LazyListWrapper {...list} getRenderItem={getRenderItem} ListFooterComponent={end} />
      </WholeFailure>
    </ArrivalOrder>
  );
}

interface RowProps extends Omit<ComponentProps<typeof SkeletonPageCardWrapper>, "item"> {
  item: ListRow;
  hasDarkBackground: boolean | undefined;
}

/** A row that has only moved to another place is not drawn again. */
const Row = memo(function Row({ item, hasDarkBackground, ...card }: RowProps) {
  return (
    <RowInTurn row={item}>
      {isSeparator(item) ? (
        <Separator row={item} hasDarkBackground={hasDarkBackground} />
      ) : (
        <SkeletonPageCardWrapper item={item} {...card} />
      )}
    </RowInTurn>
  );
});

type SeparatorRow = Extract<ListRow, { section: unknown }>;

/**
 * One shared array keeps the selector's result the same while the state has no `emptyCards`; a
 * literal in the selector would be a new value at each call.
 */
const NONE: string[] = [];

/** Cards that have turned out to be empty leave their section without a heading, as those do that have gone. */
function Separator({ row, hasDarkBackground }: { row: SeparatorRow; hasDarkBackground?: boolean }) {
  const emptyCards = useSkeletonSelector<string[]>((state) => state.emptyCards ?? NONE);
  // With cards A and B, of which A is empty, the heading is decided on B alone. The filtered
  // section is a copy, so the list's own row stays as it is.
  const data = row.section.data.filter(({ name }) => !emptyCards.includes(name));
  return renderSectionSeparatorIfNeeded({ ...row, section: { ...row.section, data } }, hasDarkBackground);
}
