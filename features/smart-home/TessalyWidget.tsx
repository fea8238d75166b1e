/*
 * Shows the smart home as a card that opens its stack. It uses the same query as the setup
 * container, so both read one cache entry per ban and a change made there appears here as well.
 * The line under the name sums up the home, or tells why there is none to sum up.
 */
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { CardContainer } from "@quarvel/ui/design-system/card";
import { IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons, MyQuarvelPictograms } from "@quarvel/ui/icons/ds";
import { StyleSheet, View } from "react-native";
import { TESSALY_STACK } from "./names";
import { Words } from "./parts/Words";
import { type SmartHome, zonesOf } from "./smartHome";
import { useGetSmartHomeQuery, useHomeBan } from "./state";
import { text } from "./texts";

/** Reads the home itself, so that it follows the set-up without the page being loaded again. */
export default function TessalyWidget() {
  const ban = useHomeBan();
  const { currentData: home, isError } = useGetSmartHomeQuery(ban, { skip: !ban });
  const awaited = isError ? text("tessaly.notLoaded") : text("tessaly.loading");
  // Shown only while there is no home. The missing ban is asked about first, since a skipped query
  // reports no error and would read as loading for ever.
  const withoutHome = ban ? awaited : text("tessaly.noHome.title");

  return (
    <View style={styles.place}>
      <CardContainer onPress={() => rootNavigation.navigate(TESSALY_STACK)}>
        <View style={styles.row}>
          <MyQuarvelPictograms.ConnectedHome size={IconSize._2XL} />
          <Words
            title={text("tessaly.name")}
            titleStyle="headingSmMedium"
            line={home ? summaryOf(home) : withoutHome}
          />
          <MyQuarvelIcons.ChevronRight size={IconSize._MD} colorKey="iconLink" />
        </View>
      </CardContainer>
    </View>
  );
}

function summaryOf(home: SmartHome): string {
  if (home.state === "notSetUp") return text("tessaly.widget.notSetUp");
  // Covers both settingUp and choosing.
  if (home.state !== "ready") return text("tessaly.widget.unfinished");
  // A missing device list counts as none, so two zones without it give zones 2 and devices 0.
  return text("tessaly.widget.ready", {
    zones: zonesOf(home).length,
    devices: home.smartDevices?.length ?? 0,
  });
}

const styles = StyleSheet.create({
  place: { marginHorizontal: Space.lg, marginVertical: Space.sm / 2 },
  row: { flexDirection: "row", alignItems: "center", gap: Space.sm, padding: Space.md },
});
