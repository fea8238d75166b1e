/*
 * Draws the device page's usage as a column of rows inside the common frame. Each row hands one
 * whole figure to the text and bar parts, which draw nothing when the fields they need are absent,
 * so an unlimited figure keeps its title but has no bar.
 */
import { HubText } from "@quarvel/features/wireless/hub-parts";
import { Spacing } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";
import { CapacityBar, IndividualUsageInfoText, SharedUsageInfoText } from "./figures";
import { DataIcon, TextIcon } from "./icons";
import { UsageDetailsFrame } from "./UsageDetailsFrame";
import { figuresOf, type UsageDetailsData } from "./usage";

/** The older generation: rows and bars in the bubbles' place. */
export default function DataUsageDeviceDetails(card: UsageDetailsData) {
  // `figuresOf` skips absent kinds and keeps a fixed order: mobile data, hotspot, text messages.
  // `kind` is split off because it serves as key and icon choice and is no prop of the parts.
  return (
    <UsageDetailsFrame {...card}>
      <View style={styles.figures}>
        {figuresOf(card).map(({ kind, ...figure }) => (
          <View key={kind} style={styles.figure}>
            {kind === "textMessages" ? <TextIcon /> : <DataIcon />}
            <View style={styles.words}>
              <HubText text={figure.title} styleName="bodyMedium" />
              <IndividualUsageInfoText {...figure} />
              <HubText text={figure.subHeader} styleName="bodyXsRegular" colorKey="MEDIUM_EMPHASIS" />
              <CapacityBar {...figure} />
              <SharedUsageInfoText {...figure} />
            </View>
          </View>
        ))}
      </View>
    </UsageDetailsFrame>
  );
}

const styles = StyleSheet.create({
  figures: { gap: Spacing.S },
  figure: { flexDirection: "row", gap: Spacing.S },
  words: { flex: 1, gap: Spacing["2XS"] },
});
