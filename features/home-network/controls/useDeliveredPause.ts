import { sameWord } from "@quarvel/core/utils/pure";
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

/** For what comes with a card of the server: an accepted change shows at once, also over a new card that lacks it yet. */
export function useDeliveredPause(delivered: Delivered, options: Omit<PauseOptions, "status">) {
  const { pauseType, id } = options;
  const ban = options.ban || getAccountInfo().accountBan;
  const [changes, setChanges] = useState(0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each change lies over the card from then on
  const { status, pausedUntil } = useMemo(() => {
    const status = sameWord(ConnectedDeviceStatus, delivered.status) ?? delivered.status;
    const thing: HomeThing & Delivered = { ...delivered, status, ...IDENTITIES[pauseType](id) };
    return withConfirmedThings("cards", ban, [thing])[0] ?? delivered;
  }, [delivered, pauseType, id, ban, changes]);
  useEffect(() => refreshWhenPausesEnd([{ pausedUntil }]), [pausedUntil]);
  const pause = usePause({
    ...options,
    status,
    onAnswer(answer) {
      if (answer.isAccepted) setChanges((count) => count + 1);
      options.onAnswer?.(answer);
    },
  });
  return { ...pause, status, pausedUntil };
}
