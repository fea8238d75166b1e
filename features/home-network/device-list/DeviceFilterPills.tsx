import { AnalyticsManager } from "@quarvel/core/analytics";
import { ChoicePressable } from "@quarvel/ui/design-system/press";
import { Text } from "@quarvel/ui/design-system/text";
import {
  BorderRadius,
  getStylesWithColorsHook,
  IconSize,
  Opacity,
  Space,
  useColors,
} from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIconByName } from "@quarvel/ui/icons/ds";
import { ScrollView, View } from "react-native";
import type { DeviceFilter } from "./deviceFilters";

interface DeviceFilterPillsProps {
  filters: DeviceFilter[];
  currentId: string;
  setCurrentFilter: (filter: DeviceFilter) => void;
}

export function DeviceFilterPills({ filters, currentId, setCurrentFilter }: DeviceFilterPillsProps) {
  const styles = useStyles();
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
        <Pill
          key={filter.id}
          filter={filter}
          isCurrent={filter.id === currentId}
          onPress={() => choose(filter)}
        />
      ))}
    </ScrollView>
  );
}

interface PillProps {
  filter: DeviceFilter;
  isCurrent: boolean;
  onPress: () => void;
}

function Pill({ filter: { capitalized, iconType }, isCurrent, onPress }: PillProps) {
  const styles = useStyles();
  const color = useColors(isCurrent ? "uiButtonsPrimaryText" : "uiButtonsPrimaryBg");
  return (
    <ChoicePressable
      kind="radio"
      isOn={isCurrent}
      onPress={onPress}
      style={({ pressed }) => [styles.touch, pressed && styles.pressed]}
    >
      <View style={[styles.pill, isCurrent && styles.current]}>
        <MyQuarvelIconByName name={iconType} size={IconSize._SM} color={color} />
        <Text styleName="bodySmMedium" text={capitalized} customStyle={{ color }} />
      </View>
    </ChoicePressable>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  // The pills scroll from one edge of the sheet to the other.
  strip: { flexGrow: 0, flexShrink: 0, marginHorizontal: -Space.lg },
  pills: { gap: Space.xs, paddingHorizontal: Space.lg },
  touch: { minHeight: 44, justifyContent: "center" },
  pressed: { opacity: Opacity._80 },
  pill: {
    flexDirection: "row",
    alignItems: "center",
    gap: Space.xs,
    paddingHorizontal: Space.md,
    paddingVertical: Space.xs,
    borderRadius: BorderRadius.full,
    backgroundColor: colors.uiContainersNestedGray,
  },
  current: { backgroundColor: colors.uiButtonsPrimaryBg },
}));
