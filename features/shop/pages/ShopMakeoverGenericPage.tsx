/*
 * Draws a shop page from two requests in a row: the feed gives the names of the page's cards, and
 * these names are what the second request asks for. As soon as the names are known each card gets
 * its place, shown as loading until the answer comes. The cards share state through the provider
 * around the page. A service address that turns up there is passed to the caller, who can send it
 * back in `additionalParams` and so change the second request.
 */
import { AnalyticsManager, useReportPageOnFocus } from "@quarvel/core/analytics";
import type { ServiceAddress } from "@quarvel/features/shop/address";
import type { ShopPageName } from "@quarvel/features/shop/names";
import { useFreshInFront } from "@quarvel/frame/navigation/focus";
import {
  SkeletonPageProvider,
  useSkeletonSelector,
  useUpdateSkeletonState,
} from "@quarvel/frame/pages/skeleton-page/context";
import { useListTopPaddingStyle } from "@quarvel/frame/pages/skeleton-page/list";
import { PageError } from "@quarvel/frame/pages/skeleton-page/page";
import { CardWrapper } from "@quarvel/frame/pages/skeleton-page/wrapper";
import { useEffect } from "react";
import { ScrollView, View } from "react-native";
import { EmptyPage, Ground } from "./pageParts";
import { DefaultShopMakeoverLandingCardSkeleton } from "./placeholders";
import {
  type AdditionalParams,
  useGetShopMakeoverCardsQuery,
  useGetShopMakeoverSkeletonQuery,
} from "./shopMakeoverApi";

interface GenericPageProps {
  pageName: ShopPageName;
  additionalParams?: AdditionalParams;
  /** Told the address that the customer picks on one of the cards. */
  additionalParamsCb?: (address: ServiceAddress) => void;
  additionalFunctionality?: object;
}

/** A page of the shop's own feed: one request names its cards, another brings them all. */
export function ShopMakeoverGenericPage(props: GenericPageProps) {
  const topPadding = useListTopPaddingStyle();
  return (
    <SkeletonPageProvider id={props.pageName}>
      <Ground>
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={[{ flexGrow: 1 }, topPadding]}>
          <Cards {...props} />
        </ScrollView>
      </Ground>
    </SkeletonPageProvider>
  );
}

/**
 * Separate from the page because its hooks for the shared state must run below the provider that
 * the page renders.
 */
function Cards({
  pageName,
  additionalParams,
  additionalParamsCb,
  additionalFunctionality,
}: GenericPageProps) {
  const feed = useGetShopMakeoverSkeletonQuery();
  const { cardNames = [], pageLoad } = feed.data?.pages[pageName] ?? {};
  // Until the feed has named some cards there is nothing to ask for, so the request is held back.
  const answer = useGetShopMakeoverCardsQuery(
    { cardNames, additionalParams },
    { skip: cardNames.length === 0 },
  );
  useFreshInFront(answer);
  // `currentData` belongs to the present arguments only. After a change of address it is undefined
  // until the new answer is there, so the cards go back to loading; `data` would go on showing
  // those of the old address.
  const cards = answer.currentData?.cards;

  const sendPageLoad = () => pageLoad && AnalyticsManager.sendRNPageLoad(pageLoad);
  useReportPageOnFocus(sendPageLoad, [pageLoad]);

  const updateContextWithCardData = useUpdateSkeletonState();
  const address = useSkeletonSelector<ServiceAddress | undefined>((shared) => shared.serviceAddress);
  // Runs again when the callback changes too, so a caller should pass a stable function or it is
  // told the same address repeatedly.
  useEffect(() => {
    if (address) additionalParamsCb?.(address);
  }, [address, additionalParamsCb]);

  // This must come before the test for an empty page: without a feed the list of names is empty as
  // well, and a page that is still loading would look like one with no cards.
  if (!feed.data)
    return feed.isFetching ? (
      <DefaultShopMakeoverLandingCardSkeleton />
    ) : (
      <PageError error={feed.error} onRetry={feed.refetch} />
    );
  if (cardNames.length === 0 || cards?.length === 0) return <EmptyPage />;
  // The error takes over the page only when there are no cards to show and no new attempt is
  // running. During a retry the cards show as loading instead.
  if (!cards && answer.isError && !answer.isFetching)
    return <PageError error={answer.error} onRetry={answer.refetch} />;

  const pageProps = {
    sendPageLoad,
    isError: answer.isError,
    additionalFunctionality,
    updateContextWithCardData,
  };
  // The feed's names set the order, whatever the order of the answer. They are also the keys, so a
  // page must not name a card twice. A name that the answer lacks gets an empty list, while
  // undefined means that no answer is there yet.
  return cardNames.map((cardName, index) => (
    // The last card may fill what is left of the page.
    <View key={cardName} style={index === cardNames.length - 1 && { flexGrow: 1 }}>
      <CardWrapper
        {...{ cardName, index, pageProps }}
        page={pageName}
        cards={cards?.filter(({ name }) => name === cardName)}
        isLoading={!cards}
        hasFailed={false}
        refetchCard={answer.refetch}
      />
    </View>
  ));
}
