import {
  getAccountInfo,
  type HomeThing,
  refreshWhenPausesEnd,
  withConfirmedThings,
} from "@quarvel/features/home-network/household";
import { ConnectedDeviceStatus, PauseType } from "@quarvel/features/home-network/names";
import { useEffect, useMemo, useState } from "react";
import { type PauseOptions, usePause } from "./usePause";

interface Delivered {
  status?: string;
  pausedUntil?: number;
}

const IDENTITIES: Record<PauseType, (id: string) => HomeThing> = {
  [PauseType.DEVICE]: (macId) => ({ macId, ctn: undefined }),
  [PauseType.CELLULAR]: (ctn) => ({ ctn: ctn.replace(/\D/g, ""), macId: undefined }),
  [PauseType.PROFILE]: (id) => ({ id, macId: undefined, ctn: undefined }),
};

/** For what comes with a card of the server: an accepted change shows at once, until the card is delivered anew. */
export function useDeliveredPause(delivered: Delivered, options: Omit<PauseOptions, "status">) {
  useEffect(() => refreshWhenPausesEnd([delivered]), [delivered]);
  const { pauseType, id, ban = getAccountInfo().accountBan } = options;
  // The new card may come before the server knows of the change.
  const latest = useMemo(() => {
    const thing: HomeThing & Delivered = { ...delivered, ...IDENTITIES[pauseType](id) };
    return withConfirmedThings("cards", ban, [thing])[0] ?? delivered;
  }, [delivered, pauseType, id, ban]);
  const [changed, setChanged] = useState<{ of: object; status: string }>();
  const { status } = changed?.of === delivered ? changed : latest;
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
