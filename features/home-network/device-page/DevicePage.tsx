/*
 * Shows the page of one device, found by useDevicesInfo from the route's parameters. While there
 * is a device, its cards are stacked under the header: actions, profile, VPN, line, usage and
 * network details. Without one, DeviceNotShown takes their place and the header keeps only its way
 * back. The cards receive the same device and ban from that one lookup, so they agree with each
 * other.
 */
import { useReportPageOnFocus } from "@quarvel/core/analytics";
import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { domivoAnalytics } from "@quarvel/features/home-network/analytics";
import {
  DeviceNetworkDetails,
  GenericActionHeader,
  MyDevicesWrapper,
} from "@quarvel/features/home-network/cards";
import { DeviceNotShown, useDevicesInfo } from "@quarvel/features/home-network/devices";
import { ConnectedDevicesScreens, type NetworkDevice } from "@quarvel/features/home-network/names";
import { DeviceProfileCard } from "@quarvel/features/home-network/profiles";
import { NetworkUsageCard, NetworkUsagePreviewCard } from "@quarvel/features/home-network/usage";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { InternetStackScreenName } from "@quarvel/frame/navigation/screen-names";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { View } from "react-native";
import { LineCard } from "./association/LineCard";
import { DeviceCTACard } from "./DeviceCTACard";
import { DeviceVPNCard } from "./DeviceVPNCard";
import type { DevicePageParams } from "./names";
import { text } from "./texts";

/** A device as the devices tab, the profiles and the usage pages show it. */
export function DevicePage({ route: { params } }: ScreenProps<"internetDeviceDetails">) {
  // Whatever else the lookup returns is gathered in load and handed untouched to DeviceNotShown,
  // so the page itself does not tell one reason for a missing device from another.
  const { device, ban, ...load } = useDevicesInfo(params);
  const styles = useStyles();
  useReportPageOnFocus(() => domivoAnalytics.sendPageLoadAnalytics(InternetStackScreenName.DEVICE_DETAILS));

  // Stays empty until there is a device, so the header has no edit handler to call before a macId
  // is known.
  const edit =
    device &&
    (() =>
      rootNavigation.navigate(ConnectedDevicesScreens.DEVICE_NAME_AND_TYPE, { macId: device.macId, ban }));
  // The key remounts the cards when another device is shown, so a VPN switch in motion or an open
  // priority flow does not carry over to it. For the usage card the route's parameters are spread
  // first, which lets the looked-up device and ban win over parameters of the same name.
  return (
    <View style={styles.page}>
      <GenericActionHeader onBack={() => rootNavigation.goBack()} onEditPress={edit} />
      {device ? (
        <MyDevicesWrapper key={device.macId}>
          <DeviceCTACard device={device} ban={ban} />
          <DeviceProfileCard macId={device.macId} style={styles.profile} />
          <Text
            role="heading"
            styleName="uiHeadingSection"
            text={text("devicePage.connection")}
            customStyle={styles.heading}
          />
          <DeviceVPNCard device={device} ban={ban} />
          <LineCard device={device} />
          <DeviceDataUsageCard {...params} device={device} ban={ban} />
          <DeviceNetworkDetails device={device} />
        </MyDevicesWrapper>
      ) : (
        <DeviceNotShown {...load} />
      )}
    </View>
  );
}

/**
 * Chooses between two usage cards by feature flag. The parameters come from the route and may be
 * absent; show31DaysData then counts as false.
 */
function DeviceDataUsageCard({
  device: { macId, online },
  ban,
  selectedDateRangeValue,
  show31DaysData = false,
  usageType,
}: DevicePageParams & { device: NetworkDevice }) {
  // The flag's hook runs on every render, and only its answer picks the branch. The two cards
  // differ in props: the preview takes online and calls the range selectedRange, while
  // show31DaysData reaches only the other card.
  return useFeatureFlagEnabled("SVC_ENHANCED_DATA_USAGE_CARD") ? (
    <NetworkUsagePreviewCard
      isDeviceSpecific
      {...{ macId, ban, online, usageType }}
      selectedRange={selectedDateRangeValue}
    />
  ) : (
    <NetworkUsageCard {...{ macId, ban, selectedDateRangeValue, show31DaysData, usageType }} />
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  page: { flex: 1, backgroundColor: colors.uiRibbonBackgroundGray },
  profile: { marginHorizontal: Space.lg, marginBottom: Space.lg },
  heading: { marginHorizontal: Space.lg, marginBottom: Space.xs },
}));
