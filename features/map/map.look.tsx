/*
 * Renders one sample map around austin, with two tower pins, a Wi-Fi pin, a circle of 600 metres
 * and the user's own place, so that they can be looked at together.
 */
import { MarkerImage } from "@quarvel/core/types";
import { MyQuarvelMap, UserCurrentLocation } from ".";
import { austin, pin, pinFactory } from "./samples";

const items = [
  pin("Oak Hill", 0.008, -0.012),
  pin("Bouldin", -0.01, 0.004, MarkerImage.CELL_TOWER_ACTIVE),
  pin("Library", 0.004, 0.014, MarkerImage.WIFI),
  { itemType: "Circle", geometry: [{ coordinate: { latitude: 30.232, longitude: -97.778 }, radius: 600 }] },
];

export default function MapSheet() {
  return (
    <MyQuarvelMap
      region={austin}
      layers={[{ id: "network", items }]}
      markerFactory={pinFactory}
      style={{ height: 420 }}
    >
      <UserCurrentLocation markUserInitialLocation currentLocation={austin} />
    </MyQuarvelMap>
  );
}
