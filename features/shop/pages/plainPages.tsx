import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { buildAddressToBE, type ServiceAddress } from "@quarvel/features/shop/address";
import { ShopMakeoverStackScreenName as Screen } from "@quarvel/features/shop/names";
import { useRoute } from "@react-navigation/native";
import { useState } from "react";
import { ShopMakeoverGenericPage } from "./ShopMakeoverGenericPage";
import { ShopMakeoverFindAStoreSkeletonPage } from "./skeletonPages";
import { useSyncGuestWithRouteParams } from "./useSyncGuestWithRouteParams";

export function ShopMakeoverLandingPage() {
  useSyncGuestWithRouteParams();
  return <ShopMakeoverGenericPage pageName={Screen.SHOP_MAKEOVER_LANDING} />;
}

export const ShopMakeoverWirelessPage = () => (
  <ShopMakeoverGenericPage pageName={Screen.SHOP_MAKEOVER_WIRELESS} />
);

export function ShopMakeoverInternetPage() {
  const { params } = useRoute();
  const [address, setAddress] = useState<ServiceAddress>();
  return (
    <ShopMakeoverGenericPage
      pageName={Screen.SHOP_MAKEOVER_INTERNET}
      additionalParams={address && buildAddressToBE(address)}
      additionalParamsCb={setAddress}
      additionalFunctionality={{ ...params }}
    />
  );
}

export function ShopMakeoverFindAStorePage() {
  const isSkeleton = useFeatureFlagEnabled("SVC_USE_NEW_SKELETON_SHOP_MAKEOVER");
  if (isSkeleton) return <ShopMakeoverFindAStoreSkeletonPage />;
  return <ShopMakeoverGenericPage pageName={Screen.SHOP_MAKEOVER_FIND_A_STORE} />;
}
