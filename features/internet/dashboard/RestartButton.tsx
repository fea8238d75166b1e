/*
 * Offers a restart button and the dialog that belongs to it. A press reports the click and opens
 * the dialog, which gets the same account and unit; nothing is restarted by the press itself.
 */
import { RestartNetworkModal, type RestartNetworkModalProps } from "@quarvel/features/home-network/restart";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { Button } from "@quarvel/ui/design-system/button";
import { useState } from "react";
import type { Cta } from "./cardData";
import { text } from "./texts";
import { useIsRestarting } from "./useIsRestarting";

/** Restarts one unit, or without one the whole network. */
export function RestartButton({
  cta,
  ban,
  unit,
  analytics,
}: Pick<RestartNetworkModalProps, "ban" | "unit" | "analytics"> & { cta: Cta }) {
  const [isAsking, setIsAsking] = useState(false);
  function ask() {
    reportClick(cta.analytics?.linkClick);
    setIsAsking(true);
  }
  // The button is disabled while this unit or network is restarting, which prevents a second
  // request. The dialog stays mounted and is shown or hidden through isVisible.
  return (
    <>
      <Button
        variant="secondary"
        label={cta.label || text("internetDashboard.restart")}
        disabled={useIsRestarting(ban, unit)}
        onPress={ask}
      />
      <RestartNetworkModal
        ban={ban}
        unit={unit}
        analytics={analytics}
        isVisible={isAsking}
        onClose={() => setIsAsking(false)}
      />
    </>
  );
}
