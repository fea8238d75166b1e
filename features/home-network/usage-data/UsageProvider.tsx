import { useAppSelector } from "@quarvel/core/store";
import { pdNetworkDevicesByBanSelector } from "@quarvel/features/home-network/household";
import { createContext, type ReactNode, useContext, useMemo, useState } from "react";
import { type NetworkUsageTagType, rangeFrom, type UsageDateRange, type UsageRange } from "./ranges";
import { usageInRange } from "./rangeUsage";
import { useFetchNetworkDataUsage, useUsageBan } from "./useFetchNetworkDataUsage";

interface UsageStart {
  /** The views of one device, in place of the gateway's. */
  isDeviceSpecific?: boolean;
  initialUsageType?: NetworkUsageTagType;
  initialDateRange?: UsageDateRange;
  initialMacId?: string;
  weekEndsToday?: boolean;
}

interface UsageProviderProps extends UsageStart {
  /** Without it, the home that the customer has chosen. */
  ban?: string;
  children: ReactNode;
}

function useHomeUsage(ban: string, start: UsageStart) {
  const [chosen, setChosen] = useState(() => rangeFrom(start.initialUsageType, start.initialDateRange));
  const { weekEndsToday } = start;
  const range = useMemo(() => ({ ...chosen, weekEndsToday }), [chosen, weekEndsToday]);
  const [lastMacId, setMacId] = useState(start.initialMacId ?? "");
  const { sources, ...fetching } = useFetchNetworkDataUsage(ban, range);
  const networkDevices = useAppSelector(pdNetworkDevicesByBanSelector(ban));

  const usage = useMemo(() => {
    const counted = usageInRange(sources, range);
    // A device that was just renamed has its old name in the usage that was fetched before.
    const byMacId = new Map(networkDevices.map((device) => [device.macId, device]));
    const devices = counted.devices.map((device) => {
      const { name = device.label, type = device.type } = byMacId.get(device.macId) ?? {};
      return { ...device, label: name, type };
    });
    return { ...counted, devices };
  }, [sources, range, networkDevices]);

  return {
    ...range,
    ...fetching,
    ban,
    isDeviceSpecific: start.isDeviceSpecific ?? false,
    setRange(next: UsageRange) {
      setChosen(next);
      // The chosen device may have no row in the next range, and then no way to be let go.
      if (!start.isDeviceSpecific) setMacId("");
    },
    /** The chosen device; empty for the whole home. */
    lastMacId,
    setMacId,
    chosenDevice: networkDevices.find(({ macId }) => macId === lastMacId),
    usage,
    billingData: sources.billing,
    dataUsageAnalytics: sources.hourly?.dataUsageAnalytics,
  };
}

export type Usage = ReturnType<typeof useHomeUsage>;

const UsageContext = createContext<Usage | undefined>(undefined);

/** Holds the chosen range and device for the views inside it, and fetches what they show. */
export function UsageProvider(props: UsageProviderProps) {
  const ban = useUsageBan(props.ban);
  // Another home has other devices: it starts afresh.
  return <HomeUsageProvider key={ban} {...props} ban={ban} />;
}

function HomeUsageProvider({ ban, children, ...start }: UsageProviderProps & { ban: string }) {
  return <UsageContext value={useHomeUsage(ban, start)}>{children}</UsageContext>;
}

export function useUsage(): Usage {
  const usage = useContext(UsageContext);
  if (!usage) throw new Error("useUsage must be used within a UsageProvider");
  return usage;
}
