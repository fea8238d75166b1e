/*
 * Lays out the usage bar at four fill levels for comparison by eye. Each level shows the default
 * colours, then custom colours spread over the fill, then the same colours held to their places on
 * the whole track.
 */
import { Gradient, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { View } from "react-native";
import { UsageIndicator } from "./UsageIndicator";

/**
 * The preset's start and end are left out, as the bar sets its own direction.
 */
const { colors, locations } = Gradient.blueToLimeGradient;

export default function UsageSheet() {
  const background = useColors("uiContainersNested");
  return (
    <View style={{ padding: Space.lg, gap: Space.lg, backgroundColor: background }}>
      {[0, 30, 72, 100].map((value) => (
        <View key={value} style={{ gap: Space.xs }}>
          <UsageIndicator value={value} />
          <UsageIndicator value={value} gradientColors={colors} locations={locations} />
          <UsageIndicator value={value} gradientColors={colors} locations={locations} hasRelativeLocations />
        </View>
      ))}
    </View>
  );
}
