/*
 * Shows a service in an outage, with a still map above its text when the area can be parsed. The
 * parsed area feeds both the map and the navigation parameters. The map ignores touches, so it
 * doesn't take the press meant for the card.
 */
import { parseOutageArea } from "@quarvel/features/support/outage-area";
import { lazyComponent } from "@quarvel/frame/register";
import { BorderRadius, BorderWidth, Space } from "@quarvel/ui/design-system/tokens";
import { useMemo } from "react";
import { StyleSheet, View } from "react-native";
import { InternetServiceDefaultCard } from "./InternetServiceDefaultCard";
import type { InternetService } from "./internetService";

// Most days have no outage, and need no map.
const OutageMapV2 = lazyComponent(() =>
  import("@quarvel/features/support/outage-map").then((room) => room.OutageMapV2),
);

export function InternetServiceOutageCard({
  id,
  serviceType,
  content,
  action,
  cta,
  outageArea: area,
}: InternetService) {
  // Parsed again only when area changes, so the map gets the same object on other renders.
  const outageArea = useMemo(() => parseOutageArea(area), [area]);
  // Without a cta there is no row, and contentNavParams is undefined too.
  const row = cta && { ...cta, navParams: { outageArea } };
  return (
    <InternetServiceDefaultCard
      {...{ id, serviceType, content, action }}
      ctas={[row]}
      contentNavParams={row?.navParams}
      isChildDisplayedOnTop
    >
      {outageArea && (
        <View style={styles.frame} pointerEvents="none">
          <OutageMapV2
            outageMapId="internet-service-outage-map"
            outageArea={outageArea}
            isInteractive={false}
            customMapStyle={styles.map}
          />
        </View>
      )}
    </InternetServiceDefaultCard>
  );
}

const MAP_HEIGHT = 132;
/**
 * The inner edge of a rounded border curves by the outer radius less the border's width: 16 and 2
 * would give 14.
 */
const INNER_RADIUS = BorderRadius._16 - BorderWidth.md;

/**
 * The negative margins pull the frame out by Space.md at the top and sides, and overflow clips the
 * map to its rounded corners.
 */
const styles = StyleSheet.create({
  frame: {
    height: MAP_HEIGHT,
    marginTop: -Space.md,
    marginHorizontal: -Space.md,
    borderTopLeftRadius: INNER_RADIUS,
    borderTopRightRadius: INNER_RADIUS,
    overflow: "hidden",
  },
  map: { height: MAP_HEIGHT },
});
