/*
 * Draws a skeleton page inside a shared record that has to surround it already. `usePage` asks for
 * the page's skeleton, writes the answer into that record, and derives from what it reads back the
 * list items, the request options and the state of the mandatory cards. The component hands these
 * to one `PageList`, whose empty component carries the placeholder, the failure or the empty page.
 * A refusal can instead make the page leave, but not before it is in focus.
 */
import { useReadAtFocus } from "@quarvel/core/utils/hooks";
import { getErrorStatus, isClientErrorStatusCode } from "@quarvel/core/utils/pure";
import { loginModule } from "@quarvel/frame/login/module";
import { useFreshInFront } from "@quarvel/frame/navigation/focus";
import { SlimCardSkeleton } from "@quarvel/frame/pages/card-factory/placeholders";
import realTimeUpdateService, { useReloadAfter } from "@quarvel/frame/pages/real-time-updates";
import { useGetSkeletonPageQuery } from "@quarvel/frame/pages/skeleton-page/api";
import {
  selectIsInitialized,
  selectSkeletonData,
  useSkeletonMultiSelector,
  useSkeletonSelector,
  useUpdateSkeletonState,
} from "@quarvel/frame/pages/skeleton-page/context";
import type { ListItem } from "@quarvel/frame/pages/skeleton-page/list";
import { CardPropsContext, type CardRequestOptions } from "@quarvel/frame/pages/skeleton-page/wrapper";
import { useEffect, useLayoutEffect, useMemo, useState } from "react";
import { leaveRefusedPage } from "./leaveRefusedPage";
import { FailureContext, PageError, RetryContext } from "./PageError";
import { PageList } from "./PageList";
import type { InnerPageProps } from "./SkeletonPage";
import { toListItems } from "./toListItems";
import { useMandatoryCards } from "./useMandatoryCards";
import { usePageLoad } from "./usePageLoad";

/** Draws the page in the record that its cards share. */
export function SkeletonPageWithoutContext(props: InnerPageProps) {
  const { skeletonId, pageName = skeletonId, errorPage, emptyPage = null } = props;
  const { CustomSkeletonPage = SlimCardSkeleton } = props;
  const { items, request, isLoading, hasFailed, failure, retry, sendPageLoad } = usePage(props);

  // The list is there from the start, so that what a screen draws above its cards stays in place.
  const insteadOfCards = () => {
    // Failure wins over loading: when the first request for the skeleton fails, nothing has set
    // `isInitialized`, so `isLoading` is still true and the placeholder would otherwise stay for
    // good.
    if (isLoading && !hasFailed) return <CustomSkeletonPage />;
    return (
      <RetryContext value={retry}>
        <FailureContext value={failure}>
          {hasFailed ? (errorPage ?? <PageError />) : emptyPage}
        </FailureContext>
      </RetryContext>
    );
  };
  // Without `cardProps` the cards get no `sendPageLoad` either; with them, a `sendPageLoad` of the
  // screen's own replaces the page's.
  return (
    <CardPropsContext value={props.cardProps && { sendPageLoad, ...props.cardProps }}>
      <PageList
        data={hasFailed || isLoading ? NO_ITEMS : items}
        ListEmptyComponent={insteadOfCards()}
        page={pageName}
        request={request}
        errorPage={errorPage}
        enableScrollLoading={props.enableScrollLoading}
        onListRender={props.onListRender}
        onViewableItemsChanged={props.onViewableItemsChanged}
        ListHeaderComponent={props.ListHeaderComponent}
        ListFooterComponent={isLoading && !hasFailed ? undefined : props.ListFooterComponent}
        scrollEnabled={props.scrollEnabled}
        bounces={props.bounces}
        maintainVisibleContentPosition={props.maintainVisibleContentPosition}
        {...props.sectionListProps}
      />
    </CardPropsContext>
  );
}

/**
 * One shared array, so that the list gets the same reference on each render while it has nothing
 * to show.
 */
const NO_ITEMS: ListItem[] = [];

function usePage(props: InnerPageProps) {
  const {
    skeletonId,
    pageName,
    shouldUseGetSkeletonV2,
    pageHeaders,
    forceRefresh,
    refetchEnabled = true,
  } = props;
  // Fixed at the first render: a time taken anew on each one would change `freshSince`, and with
  // it `request`, every time.
  const [openedAt] = useState(() => Date.now());
  const query = useGetSkeletonPageQuery(
    { skeletonId, pageName, shouldUseGetSkeletonV2, pageHeaders },
    { refetchOnMountOrArgChange: forceRefresh && realTimeUpdateService.longestAge(openedAt) },
  );
  const { currentData, isFetching, isError, error, refetch } = query;
  useFreshInFront(query, refetchEnabled);
  useReloadAfter(props.reloadedAfter, refetch);

  const updateContext = useUpdateSkeletonState();
  // Fills the record before the screen is painted. While there is no `currentData` nothing is
  // written, so a skeleton that the record already holds stays.
  useLayoutEffect(() => {
    if (currentData) updateContext({ skeletonData: currentData, isInitialized: true });
  }, [currentData, updateContext]);
  const isInitialized = useSkeletonSelector(selectIsInitialized);
  const skeleton = useSkeletonSelector(selectSkeletonData);

  const { hidesNoCard } = props;
  // `hideOnError: false` also makes the cards count as needed in `WholeFailure`, so that a page of
  // two or more missing cards can show one common notice.
  const items = useMemo(() => {
    const listed = toListItems(skeleton ?? {});
    return hidesNoCard ? listed.map((item) => ({ ...item, hideOnError: false })) : listed;
  }, [skeleton, hidesNoCard]);
  const { shouldUseGetCardsV2, cardsHeaders, selectCardsParams } = props;
  // The hook has to run on every render, so a missing selector yields an empty object here, which
  // the next line turns back into undefined for the request.
  const params = useSkeletonMultiSelector((shared) => selectCardsParams?.(shared) ?? {});
  const cardsParams = selectCardsParams && params;
  const request = useMemo<CardRequestOptions>(
    () => ({
      shouldUseGetCardsV2,
      cardsHeaders,
      cardsParams,
      freshSince: forceRefresh ? openedAt : undefined,
      refetchEnabled,
    }),
    [shouldUseGetCardsV2, cardsHeaders, cardsParams, forceRefresh, openedAt, refetchEnabled],
  );
  const mandatory = useMandatoryCards(items, request);
  const sendPageLoad = usePageLoad(skeleton, props.pageLoadOverride, props.originator);

  // A failure from before the page was opened says nothing: it is being asked for again.
  const [earlierError] = useState(error);
  // A page that is there outlives a failed refresh: with a skeleton in the record this is false,
  // whatever the error. Errors are compared by identity, so a new failure with the same status as
  // the earlier one still counts.
  const hasNoPage = isError && error !== earlierError && !skeleton && !isFetching;
  const status = getErrorStatus(error);
  // The customer's session has ended in front of this page: it is renewed, and the page loads anew.
  const isSessionOver = status === 401 && loginModule.isLoggedIn();
  // A 403 is a refusal; a 401 is one for a guest, but not for a customer who is logged in. A 500
  // is none: the page stays and shows its failure.
  const isRefused = hasNoPage && !isSessionOver && isClientErrorStatusCode(status);
  const { errorPage, redirectToMainPage, isReplaced } = props;
  // One that fails beneath another page leads on when it is seen: before, it would close what lies over it.
  const isRefusalSeen = useReadAtFocus((navigation) => isRefused && (navigation?.isFocused() ?? true));
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each time that it is seen
  useEffect(() => {
    // With an `errorPage` of its own the page stays open and shows that in place of the cards.
    if (isRefusalSeen && !errorPage) leaveRefusedPage(error, redirectToMainPage, isReplaced);
  }, [isRefusalSeen]);

  // `failure` and `retry` follow the same order: the skeleton first, since without it there are no
  // cards to ask for, then the mandatory cards.
  return {
    items,
    request,
    sendPageLoad,
    isLoading: !isInitialized || mandatory.isLoading,
    hasFailed: hasNoPage || !mandatory.isValid,
    failure: hasNoPage ? error : mandatory.error,
    retry: hasNoPage || items.length === 0 ? refetch : mandatory.retry,
  };
}
