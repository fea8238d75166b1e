/*
 * Draws a download and an upload measurement as two tiles, each with an icon, a label and a figure
 * beside its unit. The text size decides the arrangement: normally the tiles share a row in equal
 * halves, and with large text they stand one above the other.
 */
import { Text } from "@quarvel/ui/design-system/text";
import { BorderRadius, IconSize, Space, useColors, useIsTextLarge } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { StyleSheet, View } from "react-native";
import type { SpeedMeasurement } from "../document/card";
import { csiCardIds } from "./testIds";

export function CSISpeedTestCard({ download, upload }: Record<"download" | "upload", SpeedMeasurement>) {
  const isRow = !useIsTextLarge();
  return (
    <View style={[styles.card, isRow && styles.sideBySide]} testID={csiCardIds.speedTest}>
      <Tile icon="Download" isHalf={isRow} {...download} />
      <Tile icon="Upload" isHalf={isRow} {...upload} />
    </View>
  );
}

interface TileProps extends SpeedMeasurement {
  icon: "Download" | "Upload";
  /**
   * Set only when the tiles stand in a row, where flex 1 splits the width evenly. In the stacked
   * arrangement the same style would act on the height.
   */
  isHalf: boolean;
}

/**
 * The outer view is `accessible`, which makes the tile a single element for a screen reader:
 * label, figure and unit are read together and not as three stops.
 */
function Tile({ icon, isHalf, label, value, unit }: TileProps) {
  const { uiRibbonBackgroundGray } = useColors();
  const Icon = MyQuarvelIcons[icon];
  return (
    <View
      accessible
      style={[styles.tile, isHalf && styles.half, { backgroundColor: uiRibbonBackgroundGray }]}
    >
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
  half: { flex: 1 },
  tile: { minWidth: 130, gap: Space.xs, padding: Space.md, borderRadius: BorderRadius._16 },
  top: { flexDirection: "row", alignItems: "center", gap: Space.xs },
  figure: { flexDirection: "row", alignItems: "baseline", gap: Space._2Xs },
});
