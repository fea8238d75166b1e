/*
 * Chooses the pin for a marker image and draws nothing when the image is missing or has no pin
 * here. An active cell tower gets its own pin only while the feature flag is on.
 */
import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { MarkerImage } from "@quarvel/core/types";
import { MyQuarvelIcons, MyQuarvelPictograms } from "@quarvel/ui/icons/theme";

const PIN = { width: 48, height: 53 };

export function MarkerImageFactory({ image }: { image?: MarkerImage }) {
  const marksActiveTower = useFeatureFlagEnabled("SVC_NETWORK_MAP_ACTIVE_CELL_TOWER");
  if (image === MarkerImage.CELL_TOWER_ACTIVE && marksActiveTower)
    return <MyQuarvelPictograms.CustomCellTowerActivePin {...PIN} />;

  // With the flag off, an active tower lands here and shares the common tower pin.
  switch (image) {
    case MarkerImage.CELL_TOWER:
    case MarkerImage.CELL_TOWER_ACTIVE:
    case MarkerImage.CELL_TOWER_DOWN:
      return <MyQuarvelIcons.CustomCellTowerPin {...PIN} />;
    case MarkerImage.WIFI:
    case MarkerImage.WIFI_DOWN:
      return <MyQuarvelIcons.CustomWifiPin {...PIN} />;
    default:
      return null;
  }
}
