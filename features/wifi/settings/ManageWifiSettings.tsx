/*
 * Shows the Wi-Fi of one home: a card for each main network, then the guest network with its
 * switch. useWifiNetworks supplies the networks and the loading state, and useWifiDialogs
 * remembers which network is being edited or shared. The cards only open these dialogs; saving
 * happens in the form, and the guest switch sends its own change.
 */
import { useReportPageOnFocus } from "@quarvel/core/analytics";
import type { WifiNetwork } from "@quarvel/features/home-network/names";
import { SectionTitle } from "@quarvel/features/home-network/sections";
import {
  NEW_GUEST_NETWORK,
  useGuestSwitch,
  useManageWifiLabels,
  useWifiBan,
  useWifiDialogs,
  useWifiNetworks,
  WifiPage,
} from "@quarvel/features/wifi/networks";
import { ShareWiFiModal } from "@quarvel/features/wifi/share";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { useEffect, useLayoutEffect } from "react";
import { View } from "react-native";
import { getLinkClickObj, reportDisplay, reportGuestSwitch, reportPage } from "./analytics";
import { CreateOrEditWifiSettings } from "./CreateOrEditWifiSettings";
import { CreateGuestNetworkCard, GuestNetworkDisabledCard, GuestNetworkToggle } from "./guestSection";
import { ManageWifiSettingsTestIds as ids } from "./testIds";
import { WiFiCard } from "./WiFiCard";

export default function ManageWifiSettings({ route, navigation }: ScreenProps<"ManageWifiSettings">) {
  const analytics = route.params?.analytics;
  const ban = useWifiBan(route.params?.ban);
  const wifi = useWifiNetworks(ban);
  const { state, main, guest } = wifi;
  // The title may be missing from the labels, and the header then gets an empty one.
  const { manageNetworkTitle: title = "", mainNetworkSectionTitle } = useManageWifiLabels();
  // Hooks must run on each render, so without a guest network the switch is given false.
  const guestSwitch = useGuestSwitch(ban, guest?.enabled ?? false, reportGuestSwitch);
  const { edited, edit, closeForm, share, shareModal } = useWifiDialogs();

  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);
  useReportPageOnFocus(reportPage);
  // Reports when loading ends and at each later change between settled states, with true only for
  // "ready". A reload that keeps the state at "ready" reports nothing.
  useEffect(() => {
    if (state !== "loading") reportDisplay(state === "ready");
  }, [state]);

  // False marks a creation: the form then checks both fields even if untouched, and turns the
  // network on after saving it.
  function createGuestNetwork() {
    reportClick(analytics?.guestModal?.createClick);
    edit(NEW_GUEST_NETWORK, false);
  }

  // This handler replaces the onClose that comes with shareModal, so it has to call that one
  // itself or the sheet would stay open.
  function closeShare() {
    reportClick(analytics?.shareModal?.closeClick);
    shareModal.onClose();
  }

  // Serves main and guest networks alike. Only main ones can count as split: with two in the list
  // both cards get true, with one it gets false.
  const card = (network: WifiNetwork) => (
    <WiFiCard
      network={network}
      isSplitBand={!network.guest && main.length > 1}
      editWifi={() => {
        reportClick(getLinkClickObj("edit", network, analytics));
        edit(network);
      }}
      onSharePress={() => {
        reportClick(getLinkClickObj("share", network, analytics));
        share(network);
      }}
    />
  );

  // The form is mounted only while a network is being edited, which gives each opening fresh
  // input. The share sheet stays mounted and is steered by isVisible, so it can slide away with
  // its content.
  return (
    <>
      <WifiPage wifi={wifi} testID={ids.container}>
        <View testID={ids.sectionTitle}>
          <SectionTitle title={mainNetworkSectionTitle} />
        </View>
        {main.map((network) => (
          <View key={network.networkId} testID={ids.mainWifiCard}>
            {card(network)}
          </View>
        ))}
        <GuestNetworkToggle {...guestSwitch} isVisible={guest !== undefined} />
        {!guest && <CreateGuestNetworkCard onPress={createGuestNetwork} />}
        {guest && (guest.enabled ? card(guest) : <GuestNetworkDisabledCard />)}
      </WifiPage>
      {edited && <CreateOrEditWifiSettings ban={ban} {...edited} analytics={analytics} onGone={closeForm} />}
      <ShareWiFiModal {...shareModal} onClose={closeShare} />
    </>
  );
}
