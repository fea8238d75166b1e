/*
 * Shows sections of devices in one column or two. Each section's devices are cut into rows, and
 * the section list treats a row as one item, so changing the layout means cutting them again. The
 * colors that were tapped live here in one map, since the cards come and go.
 */
import { useConst } from "@quarvel/core/utils/hooks";
import { PressableSurface } from "@quarvel/ui/design-system/press";
import { IconSize, Opacity, Space, useIsTextLarge } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { type ReactNode, useMemo, useState } from "react";
import { StyleSheet, View } from "react-native";
import { text } from "../texts";
import type { CatalogueDevice, DeviceSection } from "./catalogue";
import { DeviceCatalogItem } from "./DeviceCatalogItem";
import { DeviceSelectionSectionList } from "./DeviceSelectionSectionList";
import { deviceCatalogListLayoutToggleTestId, devicesContainerTestId } from "./testIds";

interface DeviceCatalogListProps {
  sections: DeviceSection[];
  onDevicePress: (device: CatalogueDevice) => void;
  /** Scrolls with the devices. */
  header?: ReactNode;
  /** Shares a line with the change of layout; a short list has neither. */
  filter?: ReactNode;
}

/** Devices with their colors, below each other or two in a row. */
export function DeviceCatalogList({ sections, onDevicePress, header, filter }: DeviceCatalogListProps) {
  // The wish for a grid is kept apart from `perRow`. Large text forces one column without erasing
  // it, and the grid returns when the text is smaller again.
  const [isGrid, setIsGrid] = useState(false);
  // One map for the life of the list, handed to all cards. A new one on each render would lose the
  // colors and defeat the cards' memo.
  const chosenColors = useConst(() => new Map<string, number>());
  // Two cards do not fit beside each other in large text.
  const isTextLarge = useIsTextLarge();
  const perRow = isGrid && !isTextLarge ? 2 : 1;
  // Cut again when the sections or the number per row change; other renders give the section list
  // the same rows.
  const rows = useMemo(
    () => sections.map(({ title, data }) => ({ title, data: inRowsOf(perRow, data) })),
    [sections, perRow],
  );
  // A row's key joins its product ids, so a pair has another key than either phone alone. Cards
  // that mount anew after a change of layout find their color in the map. The empty place after a
  // single last phone keeps it at half width.
  return (
    <View testID={devicesContainerTestId} style={styles.page}>
      <DeviceSelectionSectionList
        sections={rows}
        keyExtractor={(row) => row.map(({ productId }) => productId).join(" ")}
        style={styles.list}
        ListHeaderComponent={
          <View style={styles.header}>
            {header}
            {filter !== undefined && (
              <View style={styles.tools}>
                <View style={styles.filter}>{filter}</View>
                {!isTextLarge && <LayoutToggle isGrid={isGrid} onPress={() => setIsGrid(!isGrid)} />}
              </View>
            )}
          </View>
        }
        renderItem={({ item: row }) => (
          <View style={styles.row}>
            {row.map((device) => (
              <View key={device.productId} style={styles.place}>
                <DeviceCatalogItem
                  device={device}
                  isTile={perRow > 1}
                  chosenColors={chosenColors}
                  onPress={onDevicePress}
                />
              </View>
            ))}
            {row.length < perRow && <View style={styles.place} />}
          </View>
        )}
      />
    </View>
  );
}

/**
 * Starts a row at each multiple of `count` and drops the other positions: five items by two give
 * rows from 0, 2 and 4, the last with one item. No items give no rows. `count` must be at least 1.
 * The comma in `<Item,>` keeps TSX from reading the type parameter as a tag.
 */
const inRowsOf = <Item,>(count: number, items: Item[]): Item[][] =>
  items.flatMap((_, index) => (index % count ? [] : [items.slice(index, index + count)]));

function LayoutToggle({ isGrid, onPress }: { isGrid: boolean; onPress: () => void }) {
  // Icon and label name the layout that a press brings, not the one on show.
  const Icon = isGrid ? MyQuarvelIcons.List : MyQuarvelIcons.Apps;
  return (
    <PressableSurface
      testID={deviceCatalogListLayoutToggleTestId}
      onPress={onPress}
      style={(pressed) => [styles.toggle, pressed && styles.pressed]}
    >
      <Icon
        size={IconSize._MD}
        colorKey="iconLink"
        accessibilityLabel={text(isGrid ? "newDevice.showAsList" : "newDevice.showAsGrid")}
      />
    </PressableSurface>
  );
}

/**
 * `place` shares the width equally among the cards of a row and the empty place.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  list: { paddingHorizontal: Space.lg },
  header: { gap: Space.md, paddingTop: Space.lg, paddingBottom: Space.md },
  tools: { flexDirection: "row", alignItems: "center", gap: Space.sm },
  filter: { flex: 1 },
  row: { flexDirection: "row", gap: Space.sm, paddingBottom: Space.sm },
  place: { flex: 1 },
  toggle: { width: 44, height: 44, alignItems: "center", justifyContent: "center" },
  pressed: { opacity: Opacity._80 },
});
