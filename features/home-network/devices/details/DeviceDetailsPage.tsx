/*
 * Puts together the details of one device: header, actions, data usage and network details. The
 * route's params are turned into a device and an account, and the parts below draw on that one
 * device object. While there is no device, another view takes the place of the whole page.
 */
import { AnalyticsManager, useReportPageOnFocus } from "@quarvel/core/analytics";
import { useAppSelector } from "@quarvel/core/store";
import {
  CommonCardContainer,
  DeviceDataUsageCard,
  DeviceNetworkDetails,
  MyDevicesWrapper,
} from "@quarvel/features/home-network/cards";
import { pdTotalDailyUsageSelector } from "@quarvel/features/home-network/household";
import { useColors } from "@quarvel/ui/design-system/tokens";
import { View } from "react-native";
import { DeviceNotShown } from "../DeviceNotShown";
import type { DeviceScreenProps } from "../names";
import { text } from "../texts";
import { useDevicesInfo } from "../useDevicesInfo";
import { DeviceDetailsActions } from "./DeviceDetailsActions";
import { DeviceDetailsHeader } from "./DeviceDetailsHeader";
import { buildDeviceDetailsPageAnalytics } from "./detailsAnalytics";

/** A device as the services, the internet dashboard and the groups show it. */
export function DeviceDetailsPage({ route }: DeviceScreenProps) {
  // What remains after device and ban holds the absence and the reload function that
  // DeviceNotShown needs.
  const { device, ban, ...load } = useDevicesInfo(route.params);
  const totalUsage = useAppSelector(pdTotalDailyUsageSelector);
  const backgroundColor = useColors("uiRibbonBackgroundGray");
  // Runs above the early return, so the page is reported even while it has no device. The account
  // is a dependency because the page data carries it.
  useReportPageOnFocus(
    () => AnalyticsManager.sendRNPageLoad(buildDeviceDetailsPageAnalytics(ban).pageLoad),
    [ban],
  );

  if (!device) return <DeviceNotShown {...load} />;
  // The key gives another device fresh actions, so the state of a sheet or a request does not
  // carry over to it. A usage of zero or none leaves out the usage card.
  return (
    <View style={{ flex: 1, backgroundColor }}>
      <MyDevicesWrapper>
        <DeviceDetailsHeader device={device} />
        <DeviceDetailsActions key={device.macId} device={device} ban={ban} />
        {!!device.dataUsage24h && (
          <CommonCardContainer>
            <DeviceDataUsageCard
              deviceLabel={text("homeDevices.usage")}
              deviceType={device.type}
              actualUsage={device.dataUsage24h}
              totalUsage={totalUsage}
              percentOfTotal={device.dataUsageRank}
              percentOfTotalMessage={text("homeDevices.shareOfUsage")}
            />
          </CommonCardContainer>
        )}
        <DeviceNetworkDetails device={device} />
      </MyDevicesWrapper>
    </View>
  );
}
