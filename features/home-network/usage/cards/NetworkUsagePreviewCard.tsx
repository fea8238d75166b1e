/*
 * Shows the total, the range buttons and the chart of a home or a device in a small card. The
 * outer component sets up the usage context, and the inner one reads from it, which it could not
 * do in the component that renders the provider. Total, buttons and chart share that context, so a
 * press on a button changes all of them in place, and the frame's link opens the page at the range
 * then in view.
 */
import {
  type NetworkUsageTagType,
  type UsageDateRange,
  UsageProvider,
  useUsage,
} from "@quarvel/features/home-network/usage-data";
import { Text } from "@quarvel/ui/design-system/text";
import { useColors } from "@quarvel/ui/design-system/tokens";
import { UsageChart } from "../charts/UsageChart";
import { NetworkUsageTags } from "../NetworkUsageTags";
import { NetworkUsageScreenName } from "../names";
import { text } from "../texts";
import { UsageTotal } from "../UsageTotal";
import { UsageCardFrame } from "./UsageCardFrame";

interface NetworkUsagePreviewCardProps {
  /**
   * Reaches the provider through the rest props, as `ban` does; the other props are renamed or
   * used here.
   */
  isDeviceSpecific: boolean;
  /** Of the gateway, or of the device. */
  online: boolean;
  macId?: string;
  usageType?: NetworkUsageTagType;
  selectedRange?: UsageDateRange;
  ban?: string;
}

/** The usage of the home or of one device, in small. When it cannot be loaded the card is left out. */
export function NetworkUsagePreviewCard({
  online,
  macId,
  usageType,
  selectedRange,
  ...props
}: NetworkUsagePreviewCardProps) {
  // A new device gets a new provider by its key, and with it a fresh start from the initial range.
  return (
    <UsageProvider
      key={macId}
      {...props}
      initialMacId={macId}
      initialUsageType={usageType}
      initialDateRange={selectedRange}
    >
      <NetworkUsagePreviewCardContent online={online} />
    </UsageProvider>
  );
}

function NetworkUsagePreviewCardContent({ online }: { online: boolean }) {
  const { hasHourlyFailed, isDeviceSpecific } = useUsage();
  // Called before the early return, since hooks must run in the same order on every render.
  const color = useColors("textBodySubtle");
  // The hourly answer alone decides, whichever range is in view. If a different request fails the
  // card stays, and the total shows a dash.
  if (hasHourlyFailed) return null;

  return (
    <UsageCardFrame page={isDeviceSpecific ? NetworkUsageScreenName.DEVICE : NetworkUsageScreenName.GATEWAY}>
      <UsageTotal />
      {!online && (
        <Text styleName="bodySmRegular" customStyle={{ color }} text={text("networkUsage.offline")} />
      )}
      <NetworkUsageTags isCardView />
      <UsageChart isCardView showRingAnimation={online} />
    </UsageCardFrame>
  );
}
