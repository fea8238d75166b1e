import { useAfterReturn, useAppSelector } from "@quarvel/core/store";
import { loadGatewayStatus, transformNetworks } from "@quarvel/features/home-network/gateway";
import { selectAccountInfo } from "@quarvel/features/home-network/household";
import { RouterStatus, type WifiNetwork } from "@quarvel/features/home-network/names";
import { selectStatusByBan } from "@quarvel/features/support/state";
import { useCallback, useEffect, useState } from "react";

export interface WifiOfHome {
  /** "notShown" by a gateway that is there, as in homes with a router of their own. */
  state: "loading" | "ready" | "offline" | "notShown" | "failed";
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
  const [settled, setSettled] = useState<{ ban: string; isGatewayThere: boolean }>();

  const reload = useCallback(async () => {
    setSettled(undefined);
    const gateway = ban ? await loadGatewayStatus(ban) : null;
    setSettled({ ban, isGatewayThere: gateway?.status === RouterStatus.ONLINE });
  }, [ban]);
  useEffect(() => void reload(), [reload]);
  useAfterReturn(() => void reload());

  const { MAIN, MAIN5G, GUEST: guest } = transformNetworks(record?.networks);
  const main = [MAIN, MAIN5G].filter((network) => network !== undefined);
  const isAway = record?.rebooting || record?.status === RouterStatus.OFFLINE;
  const wifi = { main, guest, reload };
  if (main.length > 0 && !isAway) return { ...wifi, state: "ready" };
  if (settled?.ban !== ban) return { ...wifi, state: "loading" };
  if (isAway) return { ...wifi, state: "offline" };
  return { ...wifi, state: settled.isGatewayThere ? "notShown" : "failed" };
}
