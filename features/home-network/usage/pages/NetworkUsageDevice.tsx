/*
 * Opens the shared usage page for one device: the provider is device-specific whatever macId
 * holds, so UsagePage leaves out the device rows, and with no isOlder flag the chart is not asked
 * to keep the home's line.
 */
import { UsageProvider } from "@quarvel/features/home-network/usage-data";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { NetworkUsageHeader } from "./NetworkUsageHeader";
import { UsagePage } from "./UsagePage";

export default function NetworkUsageDevice({ route }: ScreenProps<"NetworkUsageDevice">) {
  const { ban, macId, usageType, selectedRange } = route.params ?? {};
  return (
    <UsageProvider
      ban={ban}
      isDeviceSpecific
      initialMacId={macId}
      initialUsageType={usageType}
      initialDateRange={selectedRange}
    >
      <UsagePage header={<NetworkUsageHeader />} />
    </UsageProvider>
  );
}
