/*
 * Draws the home's groups as a horizontal strip of tabs and keeps the selected one in view. A
 * press stores the tab's index, not its id, and the new selection returns through the props. Each
 * tab reports its width once laid out; from these widths the strip works out where the selected
 * tab begins and scrolls there.
 */
import { useAppDispatch } from "@quarvel/core/store";
import { AppIllustrationIcon, useCardStyles } from "@quarvel/features/device-groups/cards";
import type { Group, GroupLabels } from "@quarvel/features/device-groups/names";
import { setSelectedDeviceGroupIndex } from "@quarvel/features/home-network/household";
import { ChoicePressable } from "@quarvel/ui/design-system/press";
import { Text } from "@quarvel/ui/design-system/text";
import { BorderRadius, getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { useEffect, useRef, useState } from "react";
import { ScrollView } from "react-native";

const SMALL_DEVICE_GROUP_ICON = 32;

interface DeviceGroupSelectionProps {
  groups: Group[];
  /**
   * Must be one of the very objects in groups, since both indexOf and === compare references and a
   * copy with the same id would match no tab.
   */
  selected: Group;
  labels: GroupLabels;
}

export function DeviceGroupSelection({ groups, selected, labels }: DeviceGroupSelectionProps) {
  const [shared, styles] = [useCardStyles(), useStyles()];
  const dispatch = useAppDispatch();
  const strip = useRef<ScrollView>(null);
  // Keyed by group id, so a width stays with its group when the order changes. Several tabs may
  // report in one batch, hence the update from the previous record.
  const [widths, setWidths] = useState<Record<string, number>>({});
  // Adds up the widths and gaps of the tabs before the selected one. With widths of 100 and 120
  // and a gap of 8, say, the third tab begins at 236. A tab not yet measured counts as 0, and the
  // sum corrects itself when its width arrives.
  const offset = groups
    .slice(0, groups.indexOf(selected))
    .reduce((x, { id }) => x + (widths[id] ?? 0) + Space.xs, 0);
  // Stops short of the tab by Space.xl, so that the end of its neighbour shows there is more to
  // the left. For the first group the result would be negative and is held at 0.
  useEffect(() => {
    strip.current?.scrollTo({ x: Math.max(offset - Space.xl, 0) });
  }, [offset]);

  return (
    <ScrollView
      ref={strip}
      horizontal
      keyboardShouldPersistTaps="handled"
      role="tablist"
      aria-label={labels.deviceGroupsHeader}
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.tabs}
    >
      {groups.map((group, index) => (
        <ChoicePressable
          key={group.id}
          kind="tab"
          isOn={group === selected}
          onPress={() => dispatch(setSelectedDeviceGroupIndex(index))}
          onLayout={({ nativeEvent: { layout } }) =>
            setWidths((known) => ({ ...known, [group.id]: layout.width }))
          }
          style={[shared.card, styles.tab, group === selected && styles.selected]}
        >
          <AppIllustrationIcon
            iconName={group.imageName}
            labels={labels}
            size={SMALL_DEVICE_GROUP_ICON}
            style={styles.picture}
          />
          <Text styleName="bodySmMedium" text={group.name} customStyle={shared.title} />
        </ChoicePressable>
      ))}
    </ScrollView>
  );
}

/**
 * A ScrollView grows by default; flexGrow 0 keeps the strip as high as its tabs.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  strip: { flexGrow: 0 },
  tabs: { gap: Space.xs, paddingHorizontal: Space.lg, paddingTop: Space.md, paddingBottom: Space._2Xs },
  tab: {
    flexDirection: "row",
    alignItems: "center",
    gap: Space.xs,
    padding: Space.xs,
    paddingRight: Space.sm,
    borderRadius: BorderRadius._12,
  },
  selected: { borderColor: colors.uiBorderActive, backgroundColor: colors.uiListBackplateActive },
  picture: { borderRadius: BorderRadius._4 },
}));
