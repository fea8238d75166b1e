/*
 * Decides which device tabs a customer gets and which of them opens first. `OwnOnly` stands before
 * both pages and gives a guest a button to the home tab instead. Behind it, the account info from
 * the store picks the tabs, and `useDevicesOf` is called for that account.
 */
import { useAppSelector } from "@quarvel/core/store";
import { selectAccountInfo } from "@quarvel/features/home-network/household";
import { getDevicesTabNameFromUrl, TabNames } from "@quarvel/features/home-network/names";
import { ForCustomers } from "@quarvel/frame/login/for-customers";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { MainStackScreenName, NavigationTabs } from "@quarvel/frame/navigation/screen-names";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { Button } from "@quarvel/ui/design-system/button";
import type { ReactNode } from "react";
import { text } from "../texts";
import { useDevicesOf } from "../useDevicesOf";
import { SegmentedTabs as Tabs } from "./SegmentedTabs";
import { DevicesCellularTab, DevicesProfilesTab, DevicesWifiEthernetTab } from "./tabPages";

export function DevicesTabs({ route }: ScreenProps<"DevicesLander">) {
  // The url also serves as the key of `OwnTabs`. The navigator reads its initial tab only when it
  // mounts, so another url has to mount it anew to open the tab it names. The pages then lose
  // their state.
  const { url = "" } = route.params ?? {};
  return (
    <OwnOnly>
      <OwnTabs key={url} url={url} />
    </OwnOnly>
  );
}

/** The profiles alone, for a tab set that gives them a bottom tab. */
export const ProfilesPage = () => (
  <OwnOnly>
    <OwnProfiles />
  </OwnOnly>
);

function OwnProfiles() {
  const { accountBan, isWirelessOnlyAccount } = useAppSelector(selectAccountInfo);
  useDevicesOf(accountBan, isWirelessOnlyAccount);
  return <DevicesProfilesTab />;
}

/** A guest finds the sign-in at home. */
const OwnOnly = ({ children }: { children: ReactNode }) => (
  <ForCustomers
    title={text("devicesTab.guest.header")}
    description={text("devicesTab.guest.description")}
    wayOn={<Button label={text("devicesTab.guest.goToHome")} onPress={goToHome} />}
  >
    {children}
  </ForCustomers>
);

/** A customer sees the tabs of the services they have. */
function OwnTabs({ url }: { url: string }) {
  const { accountBan, internetAccountBan, isInternetOnlyAccount, isWirelessOnlyAccount } =
    useAppSelector(selectAccountInfo);
  useDevicesOf(accountBan, isWirelessOnlyAccount);

  // The order here is the order on screen. A customer with lines but no home internet has no
  // `internetAccountBan`, so the first entry drops out and Cellular and Profiles remain.
  const tabs = [
    { name: TabNames.WIFIETHERNET, component: DevicesWifiEthernetTab, isShown: Boolean(internetAccountBan) },
    { name: TabNames.CELLULAR, component: DevicesCellularTab, isShown: !isInternetOnlyAccount },
    { name: TabNames.PROFILE, component: DevicesProfilesTab, isShown: Boolean(accountBan) },
  ].filter(({ isShown }) => isShown);
  // A url may name a tab that this customer doesn't have. Nothing is found then, and the navigator
  // falls back to its first tab.
  const asked = tabs.find(({ name }) => name === getDevicesTabNameFromUrl(url));

  return (
    <Tabs.Navigator initialRouteName={asked?.name}>
      {tabs.map(({ name, component }) => (
        <Tabs.Screen key={name} name={name} component={component} />
      ))}
    </Tabs.Navigator>
  );
}

const goToHome = () =>
  rootNavigation.navigate(MainStackScreenName.MAIN_PAGE, { screen: NavigationTabs.HOME });
