import { useLocationPermissionStatus } from "@quarvel/features/home-network/cards";
import type { SpeedTestEntryCardData } from "@quarvel/features/speed-test/names";
import { SpeedTestModule } from "@quarvel/features/speed-test/navigation";
import { usePageLine } from "@quarvel/features/wireless/line";
import { SpeedTestEntryCard } from "./SpeedTestEntryCard";

/** The way into the device test, on a line's dashboard. */
export function WirelessDeviceSpeedtestCard(data: SpeedTestEntryCardData) {
  const { accountNumber, lineNumber } = usePageLine();
  const isLocationEnabled = useLocationPermissionStatus() === "granted";

  // The card brings a click along, but reports count a line's tests by the page that opens.
  function openTest() {
    SpeedTestModule.navigateToDeviceSpeedTest({
      replace: false,
      isLocationEnabled,
      phoneNumber: lineNumber,
      wirelessBan: accountNumber,
    });
  }

  return <SpeedTestEntryCard data={data} isViewable onButtonPress={openTest} />;
}
