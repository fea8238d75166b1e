/*
 * Renders the Wi-Fi and Ethernet, cellular and profiles tabs by handing the names, account number
 * and empty page of each to one shared TabPage. TabPage reports the page on focus, then shows
 * either an error with a retry or the skeleton page with its cards. The load status of the home's
 * devices decides between the two, but the cellular tab lifts that condition while its lines are
 * being read or are there. Rendering the list starts the walkthrough timer, and leaving the tab
 * cancels it.
 */
import { useReportPageOnFocus } from "@quarvel/core/analytics";
import { useAppSelector } from "@quarvel/core/store";
import { domivoAnalytics } from "@quarvel/features/home-network/analytics";
import {
  ConnectedDevicesServiceStatus,
  selectAccountInfo,
  showDevicesOf,
} from "@quarvel/features/home-network/household";
import { DeviceTabUrlMap, type TabName, TabNames } from "@quarvel/features/home-network/names";
import { loginModule } from "@quarvel/frame/login/module";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { MainStackScreenName } from "@quarvel/frame/navigation/screen-names";
import { Pages } from "@quarvel/frame/pages/card-factory/names";
import { PageError, SkeletonPage } from "@quarvel/frame/pages/skeleton-page/page";
import { Space } from "@quarvel/ui/design-system/tokens";
import { type ReactElement, useEffect } from "react";
import { StyleSheet, View } from "react-native";
import CardSkeleton from "../cards/CardSkeleton";
import { DevicesCellularEmptyPage } from "../cards/CellularDevicesCard";
import ProfilesCard from "../cards/ProfilesCard";
import { text } from "../texts";
import { useLoadStatus } from "../useDevicesOf";
import { useLinesWithoutHome } from "./useLinesWithoutHome";
import { onTabDidUnMount, onTabListRender } from "./walkthroughStart";

/**
 * The selector hook runs while the props are built, so it is a hook of this component and must
 * stay unconditional.
 */
export const DevicesWifiEthernetTab = () => (
  <TabPage
    tab={TabNames.WIFIETHERNET}
    pageName={Pages.DEVICES_WIFI_ETHERNET}
    skeletonId="devices-wifi-ethernet-skeleton"
    accountNumber={useAppSelector(selectAccountInfo).internetAccountBan}
  />
);

export function DevicesCellularTab() {
  // A failed home makes the hook ask for the lines separately. With the home failed, "loading" and
  // "there" turn needsHome off and let the page show, while "missing" turns it on and brings the
  // error.
  const lines = useLinesWithoutHome(useHasFailed());
  return (
    <TabPage
      tab={TabNames.CELLULAR}
      pageName={Pages.DEVICES_CEULLAR}
      skeletonId="devices-cellular-skeleton"
      accountNumber={useAppSelector(selectAccountInfo).wirelessAccountBan}
      emptyPage={<DevicesCellularEmptyPage label={text("devicesTab.noLines")} />}
      needsHome={lines === "missing"}
    />
  );
}

// The page is not fetched again when its first profile is made: the card that stands in for it reads the store.
export const DevicesProfilesTab = () => (
  <TabPage
    tab={TabNames.PROFILE}
    pageName={Pages.DEVICES_PROFILES}
    skeletonId="devices-profiles-skeleton"
    accountNumber={useAppSelector(selectAccountInfo).accountBan}
    emptyPage={<ProfilesCard />}
  />
);

interface TabPageProps {
  tab: TabName;
  pageName: string;
  skeletonId: string;
  accountNumber: string;
  emptyPage?: ReactElement;
  /** Without the home's devices there is nothing to show. */
  needsHome?: boolean;
}

const useHasFailed = () => useLoadStatus() === ConnectedDevicesServiceStatus.ERROR;

function TabPage({ tab, accountNumber, needsHome = true, ...page }: TabPageProps) {
  const { accountBan, isWirelessOnlyAccount } = useAppSelector(selectAccountInfo);
  const hasFailed = useHasFailed() && needsHome;
  // The effect returns the function itself as its cleanup, so nothing runs on mount and the
  // pending walkthrough start is cleared on unmount.
  useEffect(() => onTabDidUnMount, []);
  useReportPageOnFocus(() =>
    domivoAnalytics.sendPageLoadAnalytics(tab, undefined, {
      friendlyPageName: `myQuarvel Native Devices ${tab} Pg`,
      locationUrl: DeviceTabUrlMap[tab],
    }),
  );

  const title = text("devicesTab.notLoaded");
  // The return has to stand below the hooks, or their order would change between renders. The
  // retry asks for the account's devices again; a failure of the page itself gets the same title
  // further down, without a retry.
  if (hasFailed)
    return <PageError title={title} onRetry={() => showDevicesOf(accountBan, isWirelessOnlyAccount)} />;
  return (
    <View testID="skeletonPageContainer" style={styles.page}>
      <SkeletonPage
        {...page}
        contextParams={{ accountNumber, lineNumber: loginModule.getCredentials().ctn ?? "" }}
        shouldUseGetSkeletonV2
        shouldUseGetCardsV2
        redirectToMainPage={() => rootNavigation.navigate(MainStackScreenName.MAIN_PAGE)}
        onListRender={onTabListRender}
        ListHeaderComponent={Head}
        CustomSkeletonPage={CardSkeleton}
        errorPage={<PageError title={title} />}
      />
    </View>
  );
}

/**
 * Declared outside the component so that its identity stays the same; one created inline would be
 * a new component type on each render and be mounted again.
 */
const Head = () => <View style={styles.head} />;

const styles = StyleSheet.create({
  page: { flex: 1 },
  head: { height: Space.md },
});
