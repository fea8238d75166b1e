import { refreshWhenPausesEnd } from "@quarvel/features/home-network/household";
import { ConnectedDeviceStatus } from "@quarvel/features/home-network/names";
import { useEffect, useState } from "react";
import { type PauseOptions, usePause } from "./usePause";

/** For what comes with a card of the server: an accepted change shows at once, until the card is delivered anew. */
export function useDeliveredPause(
  delivered: { status?: string; pausedUntil?: number },
  options: Omit<PauseOptions, "status">,
) {
  useEffect(() => refreshWhenPausesEnd([delivered]), [delivered]);
  const [changed, setChanged] = useState<{ of: object; status: string }>();
  const { status } = changed?.of === delivered ? changed : delivered;
  const pause = usePause({
    ...options,
    status,
    onAnswer(answer) {
      const { PAUSED, ACTIVE } = ConnectedDeviceStatus;
      if (answer.isAccepted) setChanged({ of: delivered, status: answer.isPause ? PAUSED : ACTIVE });
      options.onAnswer?.(answer);
    },
  });
  return { ...pause, status };
}
