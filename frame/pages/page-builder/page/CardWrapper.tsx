/*
 * Draws one card from the server's page tree and connects it to the rest of the page. The card's
 * name picks a component from the registry; its data becomes the component's props, with a loader
 * in its place while the page state lists it as loading. Around that, the wrapper reports the
 * impression once the card is in view and runs the actions the server attached to page events. The
 * card id built here links the loading state with the actions that refetch the card.
 */
import type { PageTreeCard, PageTreeCardAction } from "@quarvel/core/types";
import { CardBoundary, CardCode } from "@quarvel/frame/pages/card-factory/card-boundary";
import { tellUnknownCard } from "@quarvel/frame/pages/card-factory/factory";
import { cardIdOf } from "@quarvel/frame/pages/page-builder/actions";
import {
  DefaultCardLoader,
  useReportCards,
  useSetImpressionNotSentItems,
} from "@quarvel/frame/pages/page-builder/chrome";
import { useEventBridge, usePageEvents } from "@quarvel/frame/pages/page-builder/events";
import {
  ActionRegistry,
  cardRegistry,
  type PageEvent,
  type RegistryEntry,
  templateRegistry,
} from "@quarvel/frame/pages/page-builder/registry";
import {
  type PageState,
  SkeletonPageContext,
  useSkeletonPageSelectMany,
} from "@quarvel/frame/pages/page-builder/state";
import { useContext, useMemo, useRef, useState } from "react";
import { View } from "react-native";
import { PageRequestContext } from "./pageRequest";
import { useIsViewable } from "./viewport";

export interface CardWrapperProps extends PageTreeCard {
  /** The ids of what the card stands in. */
  sectionIndex: string | number;
  subSectionIndex: string | number;
  pageName: string;
  /** The card's position in its sub-section, from 0. */
  cardIndex: number;
}

/** One card of a page: drawn by what a feature registered for its name, nothing if nobody did. */
export function CardWrapper(props: CardWrapperProps) {
  // The lookup stays apart from RegisteredCard so that its hooks run only for a card that has an
  // entry.
  const entry = cardRegistry.get(props.name);
  if (entry) return <RegisteredCard entry={entry} {...props} />;
  tellUnknownCard(props.name);
  return null;
}

function RegisteredCard({ entry, ...card }: CardWrapperProps & { entry: RegistryEntry }) {
  const { name, data, cardIndex, sectionIndex, subSectionIndex } = card;
  const cardId = cardIdOf(sectionIndex, subSectionIndex, card);
  // The loading flag is looked up by card id, but sent impressions by name, which several cards
  // may share.
  const { isLoading, sentItems } = useSkeletonPageSelectMany({
    isLoading: (page) => Boolean(page.loadingCards[cardId]),
    sentItems: (page): string[] => page.impressionSentItems,
  });
  useCardEvents(card, cardId);

  const view = useRef<View>(null);
  const isViewable = useIsViewable(view);
  // A second card of the same name is seen for itself, so only what was sent before this one stood counts.
  const [impressionSent] = useState(() => sentItems.includes(name));
  // Memoised because useReportCards lists the array as a dependency. A card without data gives an
  // empty array and reports nothing.
  const cards = useMemo(() => (data ? [data] : []), [data]);
  // Its effect runs after the first render, when impressionSent has already been captured, so
  // marking the name as not sent does not alter it.
  useSetImpressionNotSentItems(name);
  useReportCards({ cardIndex, cards, isViewable, impressionSent, cardName: name });

  // The card's last measured height, handed to the loader on a refetch. A ref is enough, since a
  // new measurement needs no render.
  const height = useRef<number | undefined>(undefined);
  const { component: Card, props: fixedProps, loader: Loader = DefaultCardLoader } = entry;
  const loader = <Loader height={height.current} />;
  // These two mean something to React.
  const { key, ref, ...fields } = data ?? {};
  return (
    <View
      ref={view}
      onLayout={({ nativeEvent }) => {
        // The loader must not be measured: it draws itself Space.md shorter than the height it
        // gets, so its own size would feed back into the next one.
        if (!isLoading) height.current = nativeEvent.layout.height;
      }}
    >
      {isLoading ? (
        loader
      ) : (
        <CardBoundary cardName={name} page={card.pageName} data={data}>
          <CardCode prepare={() => templateRegistry.prepareCards([name])} placeholder={loader}>
            <Card {...fixedProps} {...fields} />
          </CardCode>
        </CardBoundary>
      )}
    </View>
  );
}

/** Runs what the server wants this card to do on the page's events. */
function useCardEvents(card: CardWrapperProps, cardId: string): void {
  // An action with no registered handler is skipped. The handler receives the page state that
  // useEventBridge captured when the event arrived, which may be older than the store's by the
  // time a delayed action runs.
  const { name, pageName, sectionIndex, subSectionIndex, apiParams, events } = card;
  // Undefined without a provider; the actions then get a request with just the page name.
  const request = useContext(PageRequestContext);
  const sliceName = useContext(SkeletonPageContext)?.slice.name;

  const runAction = (
    { action, options }: PageTreeCardAction,
    event: PageEvent,
    pageState: PageState | undefined,
  ) =>
    ActionRegistry.get(action)?.(event, {
      ...{ cardName: name, pageName, cardId, sectionId: sectionIndex, subSectionId: subSectionIndex },
      ...{ apiParams, options, request: request ?? { pageName }, sliceName, pageState },
    });
  const handleActions = useEventBridge(runAction);

  usePageEvents((event) => {
    const eventName = event.eventName.toLowerCase();
    // Names are compared without regard to case, and only the first matching entry's actions run.
    // A card also hears events it published itself, so it can react to its own.
    const consumed = events?.consumedEvents?.find(({ event: name }) => name.toLowerCase() === eventName);
    if (consumed?.actions) handleActions(consumed.actions, event);
  });
}
