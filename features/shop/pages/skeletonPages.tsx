import { featureFlagsManager } from "@quarvel/core/flags";
import { useSafeTimeout } from "@quarvel/core/utils/hooks";
import { until } from "@quarvel/core/utils/pure";
import { buildAddressToBE } from "@quarvel/features/shop/address";
import { ShopMakeoverStackScreenName as Screen, ShopMakeoverSkeletonId } from "@quarvel/features/shop/names";
import { ShimmerSkeletonPage } from "@quarvel/features/store-finder/placeholder";
import { trial } from "@quarvel/frame/login/trial";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { MainStackScreenName } from "@quarvel/frame/navigation/screen-names";
import { useBottomBarConfig } from "@quarvel/frame/navigation/tab-bar";
import type { PageState } from "@quarvel/frame/pages/skeleton-page/context";
import { SkeletonPage, type SkeletonPageProps } from "@quarvel/frame/pages/skeleton-page/page";
import { PageName, walkthroughManager } from "@quarvel/frame/prompts/walkthrough";
import { Durations, Spacing } from "@quarvel/ui/theme";
import { useRoute } from "@react-navigation/native";
import { useEffect, useMemo, useState } from "react";
import { StyleSheet } from "react-native";
import { EmptyPage, Ground } from "./pageParts";
import { DefaultShopMakeoverLandingCardSkeleton } from "./placeholders";
import { useSyncGuestWithRouteParams } from "./useSyncGuestWithRouteParams";

const toMainPage = () => rootNavigation.navigate(MainStackScreenName.MAIN_PAGE);

const ShopPage = (page: Omit<SkeletonPageProps, "redirectToMainPage">) => (
  <SkeletonPage
    shouldUseGetSkeletonV2
    shouldUseGetCardsV2
    redirectToMainPage={toMainPage}
    emptyPage={<EmptyPage />}
    {...page}
  />
);

export function ShopMakeoverLandingSkeletonPage() {
  useSyncGuestWithRouteParams();
  const { isCurvedBarEnabled } = useBottomBarConfig();
  const { setSafeTimeout } = useSafeTimeout();
  const startWalkthrough = () => walkthroughManager.startJourney(PageName.SHOP_PAGE);
  return (
    <Ground style={isCurvedBarEnabled && styles.underCurvedBar}>
      <ShopPage
        pageName={Screen.SHOP_MAKEOVER_LANDING}
        skeletonId={ShopMakeoverSkeletonId.SHOP_MAKEOVER_LANDING}
        CustomSkeletonPage={DefaultShopMakeoverLandingCardSkeleton}
        onListRender={() => setSafeTimeout(startWalkthrough, Durations.XS)}
      />
    </Ground>
  );
}

/** Somebody on a trial sees the offers for the trial's account. */
export function ShopMakeoverWirelessSkeletonPage() {
  const [headers, setHeaders] = useState<Record<string, string>>();
  useEffect(() => {
    void until(trial().getTrialData()).then(([, data]) => setHeaders(data?.headers ?? {}));
  }, []);
  return (
    <Ground>
      {headers && (
        <ShopPage
          pageName={Screen.SHOP_MAKEOVER_WIRELESS}
          skeletonId={ShopMakeoverSkeletonId.SHOP_MAKEOVER_WIRELESS_NEW}
          pageHeaders={headers}
          cardsHeaders={headers}
        />
      )}
    </Ground>
  );
}

const selectAddressParams = ({ serviceAddress }: PageState) =>
  serviceAddress ? buildAddressToBE(serviceAddress) : {};

export function ShopMakeoverInternetSkeletonPage() {
  const { params } = useRoute();
  const cardProps = useMemo(() => ({ additionalFunctionality: { ...params } }), [params]);
  return (
    <Ground>
      <ShopPage
        pageName={Screen.SHOP_MAKEOVER_INTERNET}
        skeletonId={ShopMakeoverSkeletonId.SHOP_MAKEOVER_INTERNET}
        refetchEnabled={false}
        selectCardsParams={selectAddressParams}
        cardProps={cardProps}
      />
    </Ground>
  );
}

export function ShopMakeoverFindAStoreSkeletonPage() {
  const isMap = featureFlagsManager.getFeatureFlag("SVC_ENABLE_FIND_STORE_FS");
  return (
    <Ground>
      <ShopPage
        pageName={Screen.SHOP_MAKEOVER_FIND_A_STORE}
        skeletonId={ShopMakeoverSkeletonId.SHOP_MAKEOVER_STORE}
        refetchEnabled={false}
        scrollEnabled={!isMap}
        CustomSkeletonPage={isMap ? ShimmerSkeletonPage : undefined}
      />
    </Ground>
  );
}

const styles = StyleSheet.create({ underCurvedBar: { ...StyleSheet.absoluteFill, bottom: -Spacing.XL } });
