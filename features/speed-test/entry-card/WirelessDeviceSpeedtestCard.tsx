import { AnalyticsManager, type LinkClick } from "@quarvel/core/analytics";
import type { SpeedTestEntryCardData } from "@quarvel/features/speed-test/names";
import { SpeedTestModule } from "@quarvel/features/speed-test/navigation";
import { usePageLine } from "@quarvel/features/wireless/line";
import { checkLocationPermissions } from "@quarvel/frame/prompts/permissions";
import { SpeedTestEntryCard } from "./SpeedTestEntryCard";

/** The way into the device test, on a line's dashboard. */
export function WirelessDeviceSpeedtestCard(data: SpeedTestEntryCardData) {
  const { accountNumber, lineNumber } = usePageLine();

  async function openTest(linkClick?: LinkClick) {
    if (linkClick) AnalyticsManager.sendRNLinkClick(linkClick);
    SpeedTestModule.navigateToDeviceSpeedTest({
      replace: false,
      isLocationEnabled: await checkLocationPermissions().catch(() => false),
      phoneNumber: lineNumber,
      wirelessBan: accountNumber,
    });
  }

  return <SpeedTestEntryCard data={data} isViewable onButtonPress={openTest} />;
}
