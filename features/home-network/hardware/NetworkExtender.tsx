/*
 * Turns one extender into a hardware row, follows its restart state and loads its status. The
 * feature flag and a serial number together decide both whether the status is asked for and
 * whether a press opens the details.
 */
import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { useAppSelector } from "@quarvel/core/store";
import { loadExtenderStatus } from "@quarvel/features/home-network/gateway";
import { DevicesStackScreenName, type HardwareDevice } from "@quarvel/features/home-network/names";
import { selectIsUnitRebooting } from "@quarvel/features/home-network/restart";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { useEffect } from "react";
import { NetworkHardwareDevice } from "./NetworkHardwareDevice";
import { statusOf } from "./UnitStatus";

/** An extender's row. It spins while the extender or its gateway restarts, and opens the details. */
export function NetworkExtender({ extender, ban }: { extender: HardwareDevice; ban: string }) {
  const { name, serialNo, macId, imageUrl } = extender;
  const rebooting = useAppSelector(selectIsUnitRebooting(ban, { isRG: false, serialNo }));
  const hasDetails = useFeatureFlagEnabled("SVC_SUPPORT_SHOW_EXTENDER_DETAILS") && Boolean(serialNo);

  useEffect(() => {
    // A restart holds the load back. As rebooting is a dependency, its end runs the effect again
    // and the status is asked for afresh.
    if (hasDetails && !rebooting) loadExtenderStatus(ban, serialNo);
  }, [hasDetails, rebooting, ban, serialNo]);

  // The details page is told macId, whereas the restart state and the status load go by serialNo.
  const openDetails = () => rootNavigation.navigate(DevicesStackScreenName.EXTENDER_DETAILS, { ban, macId });
  return (
    <NetworkHardwareDevice
      name={name}
      status={statusOf(extender)}
      rebooting={rebooting}
      iconUrl={imageUrl}
      onPress={hasDetails ? openDetails : undefined}
    />
  );
}
