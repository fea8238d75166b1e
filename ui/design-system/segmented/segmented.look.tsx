/*
 * Shows the segmented control in four set-ups below one another: two and three segments sized to
 * their content, five segments without that, and the small size. Each control starts on one named
 * segment, and nothing listens for a change.
 */
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { View } from "react-native";
import { SegmentedControl } from "./SegmentedControl";

/**
 * The label doubles as the id, so startSegmentById must repeat a label letter for letter, and
 * labels within one control must differ.
 */
const segmentsOf = (...labels: string[]) => labels.map((label) => ({ id: label, label }));

export default function SegmentedSheet() {
  const background = useColors("uiRibbonBackgroundGray");
  return (
    <View style={{ padding: Space.lg, gap: Space.lg, backgroundColor: background }}>
      <SegmentedControl
        shouldFitContentWidth
        startSegmentById="Alerts"
        segments={segmentsOf("Alerts", "Offers")}
      />
      <SegmentedControl
        shouldFitContentWidth
        startSegmentById="Cellular"
        segments={segmentsOf("Wi-Fi & Ethernet", "Cellular", "Profiles")}
      />
      <SegmentedControl
        startSegmentById="Texts"
        segments={segmentsOf("Data", "Talk", "Texts", "International", "Roaming")}
      />
      <SegmentedControl size="sm" startSegmentById="Day" segments={segmentsOf("Day", "Week", "Month")} />
    </View>
  );
}
