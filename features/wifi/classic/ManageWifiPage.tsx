/*
 * Shows a home's networks as a carousel and, below it, either the guest network's switch or a row
 * to create one. The ban that useWifiBan makes of the route's parameter feeds the networks, the
 * guest switch and the form. Cards and the create row open the dialogs through useWifiDialogs,
 * whose state the form and the share modal read. Both stand outside WifiPage, so they stay mounted
 * when its content gives way to a skeleton or a notice.
 */
import { useReportPageOnFocus } from "@quarvel/core/analytics";
import { setTestID } from "@quarvel/core/utils/pure";
import { CommonCardContainer } from "@quarvel/features/home-network/cards";
import { Row, SectionTitle, TitledCard } from "@quarvel/features/home-network/sections";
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
import { useWindowSize } from "@quarvel/platform/appearance";
import { Text } from "@quarvel/ui/design-system/text";
import { Toggle } from "@quarvel/ui/design-system/toggle";
import { Space } from "@quarvel/ui/design-system/tokens";
import { GuestWifiPlusIcon } from "@quarvel/ui/icons/home-network";
import { Carousel } from "@quarvel/ui/library/carousel";
import { handleAnalyticsToggleButton, reportPage } from "./analytics";
import { ManageWifiCarouselCard } from "./ManageWifiCarouselCard";
import { WifiCreateEditModal } from "./WifiCreateEditModal";

/** Leaves the next card's edge in sight. */
const PEEK = Space._3Xl;

export default function ManageWifiPage({ route }: ScreenProps<"internetManageWifi">) {
  // The page can be opened without parameters, so the hook has to cope with undefined.
  const ban = useWifiBan(route.params?.ban);
  const wifi = useWifiNetworks(ban);
  const labels = useManageWifiLabels();
  const { guest } = wifi;
  // A hook cannot be called conditionally, so the switch is set up even when the home has no guest
  // network, and is then given false.
  const guestSwitch = useGuestSwitch(ban, guest?.enabled ?? false, handleAnalyticsToggleButton);
  const { edited, edit, closeForm, share, shareModal } = useWifiDialogs();
  useReportPageOnFocus(reportPage);

  // The guest network goes last, so the main networks keep their indexes when it comes or goes.
  const networks = guest ? [...wifi.main, guest] : wifi.main;
  // With two networks or more, PEEK is left free for the neighbour's edge. A single card has no
  // neighbour and leaves only Space.lg, the same amount as the carousel's padding on the right.
  const cardWidth = useWindowSize().width - (networks.length > 1 ? PEEK : Space.lg);
  // The form is handed the network's id and not the network, and looks it up in the store itself.
  // It is mounted only while edited is set, so closing it throws away what was typed. The carousel
  // and its cards get the same cardWidth and must go on doing so.
  return (
    <>
      <WifiPage wifi={wifi}>
        <SectionTitle title={labels.mainNetworkSectionTitle} />
        <Carousel
          cards={networks}
          cardWidth={cardWidth}
          contentContainerStyle={{ paddingRight: Space.lg, alignItems: "stretch" }}
          ignoreAccessibilityFocus
        >
          {networks.map((network, index) => (
            <ManageWifiCarouselCard
              key={network.networkId}
              network={network}
              index={index}
              width={cardWidth}
              onEdit={() => edit(network)}
              onShare={() => share(network)}
            />
          ))}
        </Carousel>
        {guest ? (
          <CommonCardContainer customContainerStyle={{ gap: Space.xs }}>
            <Toggle
              title={labels.guestNetworkSectionTitle}
              value={guestSwitch.enabled}
              disabled={guestSwitch.disabled}
              onValueChange={guestSwitch.onToggle}
            />
            <Text
              styleName="bodySmRegular"
              text={guest.enabled ? labels.shareNetworkDescription : labels.guestNetworkOffMessage}
            />
          </CommonCardContainer>
        ) : (
          <TitledCard title={labels.guestNetworkSectionTitle}>
            <Row
              testID={setTestID("heading", "label", "NoGuestWifiCard")}
              picture={<GuestWifiPlusIcon />}
              title={labels.noNetworkCardHeading ?? ""}
              subtitle={labels.shareNetworkDescription}
              onPress={() => edit(NEW_GUEST_NETWORK, false)}
            />
          </TitledCard>
        )}
      </WifiPage>
      {edited && (
        <WifiCreateEditModal
          ban={ban}
          networkId={edited.network.networkId}
          isEdit={edited.isEdit}
          onCloseModal={closeForm}
        />
      )}
      <ShareWiFiModal {...shareModal} />
    </>
  );
}
