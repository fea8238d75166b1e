import { useHomeBan } from "@quarvel/features/internet/page";
import { parseOutageArea } from "@quarvel/features/support/outage-area";
import { OutageMapV2 } from "@quarvel/features/support/outage-map";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { usePageColor, usePageLoad } from "@quarvel/frame/pages/plain-page";
import { useMemo } from "react";
import { StyleSheet, View } from "react-native";
import { useOutage } from "../useOutage";
import { LOWERED_HEIGHT, OutageBottomSheet } from "./OutageBottomSheet";

export default function OutageDetailsScreen({ route: { params }, navigation }: ScreenProps<"OutageDetails">) {
  const ban = useHomeBan(params);
  const outage = useOutage(ban);
  const details = outage.data;
  usePageColor("uiRibbonBackgroundGray");
  usePageLoad(details?.pageLoad);

  // The area of the card that was pressed shows at once, and goes when the outage turns out to be over.
  const area = details?.isOutage === false ? undefined : (details?.outageArea ?? params?.outageArea);
  const outageArea = useMemo(() => parseOutageArea(area), [area]);

  return (
    <View style={styles.screen}>
      {outageArea && (
        <OutageMapV2
          outageMapId="outage-details-map"
          outageArea={outageArea}
          userLocation={details?.userLocation}
          isInteractive
          customMapStyle={styles.map}
        />
      )}
      <OutageBottomSheet ban={ban} outage={outage} hasMap={!!outageArea} onClose={navigation.goBack} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  // It ends above the sheet, which would cut through its scale.
  map: { flex: 1, marginBottom: LOWERED_HEIGHT },
});
