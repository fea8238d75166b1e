import { useAfterReturn, useAppSelector } from "@quarvel/core/store";
import { loadGatewayStatus, transformNetworks } from "@quarvel/features/home-network/gateway";
import { selectAccountInfo } from "@quarvel/features/home-network/household";
import { RouterStatus, type WifiNetwork } from "@quarvel/features/home-network/names";
import { selectStatusByBan } from "@quarvel/features/support/state";
import { useCallback, useEffect, useState } from "react";

export interface WifiOfHome {
  state: "loading" | "ready" | "offline" | "failed";
  /** One network, or one for each band. */
  main: WifiNetwork[];
  guest?: WifiNetwork;
  reload: () => void;
}

/** The home that the opener named, else the chosen one. */
export function useWifiBan(named: string | undefined): string {
  const { internetAccountBan } = useAppSelector(selectAccountInfo);
  return named || internetAccountBan;
}

/** The networks in a home's status record, which is read anew: they can be changed elsewhere too. */
export function useWifiNetworks(ban: string): WifiOfHome {
  const record = useAppSelector(selectStatusByBan)[ban];
  const [settledBan, setSettledBan] = useState<string>();

  const reload = useCallback(async () => {
    setSettledBan(undefined);
    if (ban) await loadGatewayStatus(ban);
    setSettledBan(ban);
  }, [ban]);
  useEffect(() => void reload(), [reload]);
  useAfterReturn(() => void reload());

  const { MAIN, MAIN5G, GUEST: guest } = transformNetworks(record?.networks);
  const main = [MAIN, MAIN5G].filter((network) => network !== undefined);
  const isAway = record?.rebooting || record?.status === RouterStatus.OFFLINE;
  const wifi = { main, guest, reload };
  if (main.length > 0 && !isAway) return { ...wifi, state: "ready" };
  if (settledBan !== ban) return { ...wifi, state: "loading" };
  return { ...wifi, state: isAway ? "offline" : "failed" };
}
