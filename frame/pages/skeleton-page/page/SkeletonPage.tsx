import type { PageLoad } from "@quarvel/core/analytics";
import type { LinkDescriptor } from "@quarvel/frame/navigation/links";
import { cardFactory } from "@quarvel/frame/pages/card-factory/factory";
import type { UpdateTriggers } from "@quarvel/frame/pages/real-time-updates";
import { AD_SLOT_CARD, AdSlotCard } from "@quarvel/frame/pages/skeleton-page/ad-slot";
import { type PageState, SkeletonPageProvider } from "@quarvel/frame/pages/skeleton-page/context";
import type { LazyListProps, ViewableItemsChanged } from "@quarvel/frame/pages/skeleton-page/list";
import { subjectKey, subjectOf } from "@quarvel/frame/pages/subject";
import type { ComponentType, ReactElement } from "react";
import { SkeletonPageWithoutContext } from "./SkeletonPageWithoutContext";

cardFactory.registerCardGenerator(AD_SLOT_CARD, { generateCard: AdSlotCard });

type ListProps = Partial<
  Pick<LazyListProps, "ListHeaderComponent" | "scrollEnabled" | "bounces" | "maintainVisibleContentPosition">
>;

export interface InnerPageProps extends ListProps {
  skeletonId: string;
  pageName?: string;
  shouldUseGetSkeletonV2?: boolean;
  shouldUseGetCardsV2?: boolean;
  pageHeaders?: Record<string, string>;
  cardsHeaders?: Record<string, string>;
  /** Works out further parameters of the cards' requests from what the cards share; new ones ask again. */
  selectCardsParams?: (shared: PageState) => Record<string, string | undefined>;
  /** Given to every card, along with `sendPageLoad`, by which a card reports the page again. */
  cardProps?: object;
  /** The way out of a page that is not for this customer. */
  redirectToMainPage: () => void;
  /** That way leads to another page about the same. */
  isReplaced?: boolean;
  errorPage?: ReactElement;
  /** After these changes the page is fetched again as a whole: cards may have come or gone. */
  reloadedAfter?: readonly UpdateTriggers[];
  /** Drawn when the page has no cards. */
  emptyPage?: ReactElement;
  /** A card that fails has its error card also where the server would have it hide. */
  hidesNoCard?: boolean;
  /** Stands in the page's place while it loads. */
  CustomSkeletonPage?: ComponentType;
  /** Follows the cards once they are in their places. */
  ListFooterComponent?: LazyListProps["ListFooterComponent"];
  /** Fetches everything again when the customer comes back to the app. */
  refetchEnabled?: boolean;
  /** Opens with fresh data, whatever is known from before. */
  forceRefresh?: boolean;
  /** Cards load as the customer scrolls. */
  enableScrollLoading?: boolean;
  pageLoadOverride?: PageLoad;
  /** The link that opened the page. */
  originator?: LinkDescriptor;
  onViewableItemsChanged?: ViewableItemsChanged;
  onListRender?: () => void;
  sectionListProps?: Partial<LazyListProps>;
}

export interface SkeletonPageProps extends InnerPageProps {
  /** What the page's cards share from the start. Another `accountNumber` or `lineNumber` begins a new page. */
  contextParams?: PageState;
}

/** A page that the server describes: its sections, its cards and their data. */
export function SkeletonPage({ contextParams, ...page }: SkeletonPageProps) {
  const openedFor = subjectOf(contextParams);
  // Elsewhere a card may be missing only because nobody has scrolled there.
  const shownCards = page.enableScrollLoading === false ? [] : undefined;
  return (
    <SkeletonPageProvider
      key={subjectKey(openedFor)}
      id={`${page.pageName}-${page.skeletonId}`}
      initialState={{ ...contextParams, openedFor, shownCards }}
    >
      <SkeletonPageWithoutContext {...page} />
    </SkeletonPageProvider>
  );
}
