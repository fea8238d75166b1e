import { Text } from "@quarvel/ui/design-system/text";
import { BorderRadius, IconSize, Space, useColors, useIsTextLarge } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { StyleSheet, View } from "react-native";
import type { SpeedMeasurement } from "../document/card";
import { csiCardIds } from "./testIds";

export function CSISpeedTestCard({ download, upload }: Record<"download" | "upload", SpeedMeasurement>) {
  return (
    <View style={[styles.card, !useIsTextLarge() && styles.sideBySide]} testID={csiCardIds.speedTest}>
      <Tile icon="Download" {...download} />
      <Tile icon="Upload" {...upload} />
    </View>
  );
}

function Tile({ icon, label, value, unit }: SpeedMeasurement & { icon: "Download" | "Upload" }) {
  const { uiRibbonBackgroundGray } = useColors();
  const Icon = MyQuarvelIcons[icon];
  return (
    <View accessible style={[styles.tile, { backgroundColor: uiRibbonBackgroundGray }]}>
      <View style={styles.top}>
        <Icon size={IconSize._SM} />
        <Text text={label} styleName="subtitleSmMedium" />
      </View>
      <View style={styles.figure}>
        <Text text={value} styleName="headingLgMedium" />
        <Text text={unit} styleName="bodyXsMedium" />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: Space.sm },
  sideBySide: { flexDirection: "row" },
  tile: { flexGrow: 1, minWidth: 130, gap: Space.xs, padding: Space.md, borderRadius: BorderRadius._16 },
  top: { flexDirection: "row", alignItems: "center", gap: Space.xs },
  figure: { flexDirection: "row", alignItems: "baseline", gap: Space._2Xs },
});
