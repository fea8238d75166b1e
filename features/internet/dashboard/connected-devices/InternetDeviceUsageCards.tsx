/*
 * Lists the connected devices with their data usage, each opening its details page when pressed. A
 * long list starts shortened, and a button below it switches between the short and the full form.
 * That choice lives in this component, so it is lost when the list is unmounted, for instance
 * while a restart replaces it with a status.
 */
import { labelsOver } from "@quarvel/core/i18n";
import { DeviceDataUsageCard } from "@quarvel/features/home-network/cards";
import { ProfilesNavigationRoutes } from "@quarvel/features/home-network/names";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { Button } from "@quarvel/ui/design-system/button";
import { PressableSurface } from "@quarvel/ui/design-system/press";
import { Opacity, Space } from "@quarvel/ui/design-system/tokens";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import type { ConnectedDevicesData } from "../cardData";
import { text } from "../texts";

/** A home may have a hundred: the cards below the list must stay within reach. */
const SHOWN_AT_FIRST = 4;

export function InternetDeviceUsageCards({
  ban,
  deviceList = [],
  totalDailyUsage,
  labels = {},
}: ConnectedDevicesData) {
  const label = labelsOver(text, "internetDashboard.devices", labels);
  const [showsAll, setShowsAll] = useState(false);
  // The server's order is kept. Of six devices the first four are shown; with exactly four nothing
  // is cut and the button is left out.
  const shown = showsAll ? deviceList : deviceList.slice(0, SHOWN_AT_FIRST);
  // The card gets the share as a number of its own, so the placeholder is taken out of the
  // message: "[[X]]% of total" becomes "% of total".
  return (
    <View style={styles.list}>
      {shown.map(({ macId, name, type, dataUsage24h, dataUsageRank, analytics }) => (
        <PressableSurface
          key={macId}
          style={(pressed) => pressed && styles.pressed}
          onPress={() => {
            reportClick(analytics?.linkClick);
            // The account goes along with macId, so that the details page knows which home the
            // device belongs to.
            rootNavigation.navigate(ProfilesNavigationRoutes.DEVICE_DETAILS_PAGE, { macId, ban });
          }}
        >
          <DeviceDataUsageCard
            isConnectedDeviceCard
            deviceLabel={name}
            deviceType={type}
            actualUsage={dataUsage24h}
            totalUsage={totalDailyUsage}
            percentOfTotal={dataUsageRank}
            percentOfTotalMessage={labels.percentageData?.replace("[[X]]", "").trim()}
          />
        </PressableSurface>
      ))}
      {deviceList.length > SHOWN_AT_FIRST && (
        <Button
          variant="frameless"
          label={label(showsAll ? "showFewer" : "showAll")}
          onPress={() => setShowsAll(!showsAll)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ list: { gap: Space.xs }, pressed: { opacity: Opacity._80 } });
