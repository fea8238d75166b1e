/*
 * Shows the devices connected to a home or to one unit, or the reason why there are none to show.
 * Two thin wrappers fit the same card to its two places: one adds a coloured band and takes the
 * data as a prop, the other adds padding and takes the data's fields as its own props. The restart
 * state is read on the client and outranks what the server sent.
 */
import { Band } from "@quarvel/features/internet/page";
import { Button } from "@quarvel/ui/design-system/button";
import { Space } from "@quarvel/ui/design-system/tokens";
import { Words } from "@quarvel/ui/page-pieces";
import { StyleSheet, View } from "react-native";
import type { ConnectedDevicesData } from "../cardData";
import { text } from "../texts";
import { useIsRestarting } from "../useIsRestarting";
import { useShownBan } from "../useShownBan";
import { InternetDeviceUsageCards } from "./InternetDeviceUsageCards";
import { StatusContent } from "./StatusContent";

interface ConnectedDevicesCardProps {
  data?: ConnectedDevicesData;
  /**
   * Without it, as on a unit's page, the card has no button to check again.
   */
  refetchCard?: () => void;
}

/** On the dashboard. */
export const InternetDashboardConnectedDevicesCardAdapterV2 = ({
  data,
  refetchCard,
}: ConnectedDevicesCardProps) => (
  <Band mirror color="uiRibbonBackgroundBlue">
    <InternetDashboardConnectedDevicesCard data={data} refetchCard={refetchCard} />
  </Band>
);

/** On a unit's page, whose section brings the band. */
export const InternetDashboardConnectedDevicesCardAdapterV3 = (data: ConnectedDevicesData) => (
  <View style={styles.inset}>
    <InternetDashboardConnectedDevicesCard data={data} />
  </View>
);

function InternetDashboardConnectedDevicesCard({ data = {}, refetchCard }: ConnectedDevicesCardProps) {
  const { unit, title, subtitle, isOffline, deviceList = [], labels = {} } = data;
  const ban = useShownBan(data.ban);
  const restarting = useIsRestarting(ban, unit);
  // Devices that were sent are held back during a restart or when the unit is offline: three
  // entries with isOffline still give the status.
  const hasList = !restarting && !isOffline && deviceList.length > 0;
  // The resolved account comes after the spread, so it replaces the one in data, which may be
  // missing. The button to check again is left out during a restart, when the status shows that
  // work is under way.
  return (
    <View style={styles.card}>
      <View>
        <Words isTitle styleName="headingSmBold" text={title} />
        {hasList && <Words styleName="bodySmRegular" color="textBody" text={subtitle} />}
      </View>
      {hasList ? (
        <InternetDeviceUsageCards {...data} ban={ban} />
      ) : (
        <StatusContent labels={labels} restarting={restarting} offline={isOffline} />
      )}
      {!hasList && !restarting && refetchCard && (
        <Button
          variant="frameless"
          label={labels.checkAgain || text("internetDashboard.devices.checkAgain")}
          onPress={() => refetchCard()}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: Space.sm },
  inset: { padding: Space.lg, paddingBottom: Space.sm },
});
