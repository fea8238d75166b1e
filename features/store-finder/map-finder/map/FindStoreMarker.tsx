/*
 * Draws one store on the map as a round badge, with a heart for the customer's own and a pin for
 * the others. The record gives the position, the name that is read aloud and what a press hands to
 * `openStore`. Both kinds share one frame and differ in icon and fill.
 */
import { getMarkerDescription } from "@quarvel/features/map";
import type { StoreRecord } from "@quarvel/features/store-finder/names";
import { placeOf } from "@quarvel/features/store-finder/records";
import { Marker } from "@quarvel/platform/map";
import { BorderRadius, BorderWidth, BoxShadow, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { memo, type ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { findStoreTestIds } from "../testIds";

const ICON_SIZE = 20;
/**
 * Half the width and half the height: the middle of the badge lies on the store's position, not
 * its lower edge.
 */
const CENTER = { x: 0.5, y: 0.5 };

interface FindStoreMarkerProps {
  store: StoreRecord;
  isPreferred: boolean;
  isSelected?: boolean;
  openStore: (store: StoreRecord) => void;
}

/** One of maybe hundreds: drawn again only when it changes. */
export const FindStoreMarker = memo(function FindStoreMarker({
  store,
  isPreferred,
  isSelected = false,
  openStore,
}: FindStoreMarkerProps) {
  const place = placeOf(store);
  // A store without a usable position gets no marker, and the rest of the map is drawn as usual.
  if (!place) return null;
  const testID = `${findStoreTestIds.mapMarkerTestId}_${store.storeName}`;
  // Where badges overlap, the selected store (2) lies above the customer's own (1), and that above
  // the others (0). Being selected changes this order alone, not the look.
  return (
    <Marker
      coordinate={place}
      testID={testID}
      accessibilityLabel={store.storeName}
      description={getMarkerDescription(testID, store.storeName)}
      anchor={CENTER}
      zIndex={isSelected ? 2 : Number(isPreferred)}
      onPress={() => openStore(store)}
    >
      {isPreferred ? <PreferredMarker /> : <PinpointMarker />}
    </Marker>
  );
});

export function PreferredMarker() {
  const colors = useColors();
  return (
    <Badge color={colors.iconLink}>
      <MyQuarvelIcons.HeartFilled
        size={ICON_SIZE}
        colorKey="iconInverseNeutral"
        testID={findStoreTestIds.mapMarkerHeartIconTestId}
      />
    </Badge>
  );
}

export function PinpointMarker() {
  const colors = useColors();
  return (
    <Badge color={colors.fixedGraysWhite}>
      <MyQuarvelIcons.Pinpoint
        size={ICON_SIZE}
        colorKey="fixedSurfaceActive"
        testID={findStoreTestIds.mapMarkerPointIconTestId}
      />
    </Badge>
  );
}

/**
 * The outer square of 44 is there for the finger; the visible circle is only as large as icon,
 * padding and border make it.
 */
function Badge({ color, children }: { color: string; children: ReactNode }) {
  const borderColor = useColors("fixedGraysWhite");
  return (
    <View style={styles.touchArea}>
      <View style={[styles.badge, BoxShadow.shadowSm, { backgroundColor: color, borderColor }]}>
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  touchArea: { width: 44, height: 44, alignItems: "center", justifyContent: "center" },
  badge: {
    padding: Space._2Xs,
    borderRadius: BorderRadius.full,
    borderWidth: BorderWidth.lg,
    elevation: 1,
  },
});
