/*
 * Shows the device filters as a sideways-scrolling radio group and reports the pressed one. It
 * keeps no choice of its own: the parent's currentId marks the chosen chip, and a press goes up
 * through setCurrentFilter and comes back as a new currentId.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { ChoiceChip } from "@quarvel/ui/design-system/chip";
import { Space } from "@quarvel/ui/design-system/tokens";
import { ScrollView, StyleSheet } from "react-native";
import type { DeviceFilter } from "./deviceFilters";

interface DeviceFilterPillsProps {
  filters: DeviceFilter[];
  currentId: string;
  setCurrentFilter: (filter: DeviceFilter) => void;
}

export function DeviceFilterPills({ filters, currentId, setCurrentFilter }: DeviceFilterPillsProps) {
  // The filter is handed up before its click is reported, and one without a linkClick reports
  // nothing. The chosen filter is not screened out here.
  function choose(filter: DeviceFilter) {
    setCurrentFilter(filter);
    if (filter.analytics?.linkClick) AnalyticsManager.sendRNLinkClick(filter.analytics.linkClick);
  }

  return (
    <ScrollView
      horizontal
      role="radiogroup"
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.pills}
    >
      {filters.map((filter) => (
        <ChoiceChip
          key={filter.id}
          label={filter.capitalized}
          iconName={filter.iconType}
          isChosen={filter.id === currentId}
          onPress={() => choose(filter)}
        />
      ))}
    </ScrollView>
  );
}

/**
 * The negative margin and the inner padding are both Space.lg and cancel out, so the first pill
 * stays in line with the content around the strip. Change them together.
 */
const styles = StyleSheet.create({
  // The pills scroll from one edge of the sheet to the other.
  strip: { flexGrow: 0, flexShrink: 0, marginHorizontal: -Space.lg },
  pills: { gap: Space.xs, paddingHorizontal: Space.lg, paddingVertical: Space._2Xs },
});
