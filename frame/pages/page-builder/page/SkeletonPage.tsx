import { EventBusProvider } from "@quarvel/frame/pages/page-builder/events";
import { type PageState, SkeletonPageProvider } from "@quarvel/frame/pages/page-builder/state";
import type { UpdateTriggers } from "@quarvel/frame/pages/real-time-updates";
import { subjectKey, subjectOf } from "@quarvel/frame/pages/subject";
import type { ColorKey } from "@quarvel/ui/design-system/tokens";
import type { ComponentType, ReactElement } from "react";
import { PageOfSubject } from "./PageOfSubject";

export interface PageFooterProps {
  /** The first piece of the page is on its way. */
  isLoading: boolean;
  isFetching: boolean;
  /** The footer's place after the sections: its edge alternates with theirs. */
  index: number;
}

export interface SkeletonPageProps {
  pageName: string;
  /** Sent to the server and shared with the page's cards. Another `accountNumber` or `lineNumber` begins a new page. */
  pageParams?: Record<string, unknown>;
  /** What the page's cards share from the start. */
  initialState?: PageState;
  pageHeaders?: Record<string, string>;
  pullToRefreshEnabled?: boolean;
  /** Off for a page that stands inside a card of another one. */
  scrollEnabled?: boolean;
  flipSectionEdges?: boolean;
  /** Stands in the page's place while it loads. */
  firstPageLoader?: ComponentType;
  nextPageLoader?: ComponentType;
  footer?: ComponentType<PageFooterProps>;
  /** Says what is missing when the page cannot be loaded. */
  errorTitle?: string;
  /** Drawn when the page has nothing to show. */
  emptyPage?: ReactElement;
  /** What stays within reach when the page cannot be loaded. */
  errorFooter?: ComponentType;
  /** Fetches the page again when the customer comes back to the app. Off where something is being chosen. */
  refetchEnabled?: boolean;
  /** After these changes the page is fetched again as a whole: sections may have come or gone. */
  reloadedAfter?: readonly UpdateTriggers[];
  /** Told that the page cannot be loaded, and when another try has brought it. */
  onFailure?: (hasFailed: boolean) => void;
  screenBackgroundColor?: ColorKey;
}

/** A page that comes whole from the server, drawn by what features registered for its cards. */
export function SkeletonPage(props: SkeletonPageProps) {
  const { pageName, pageParams, pageHeaders, initialState } = props;
  const shared = { ...initialState, ...pageParams, initialPageParams: pageParams, pageHeaders };
  return (
    <SkeletonPageProvider key={subjectKey(subjectOf(shared))} pageName={pageName} initialState={shared}>
      <EventBusProvider>
        <PageOfSubject {...props} />
      </EventBusProvider>
    </SkeletonPageProvider>
  );
}
