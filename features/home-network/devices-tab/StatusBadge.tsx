import type { ConnectedDeviceStatus } from "@quarvel/features/home-network/names";
import { Badge } from "@quarvel/ui/design-system/badge";
import { text } from "./texts";

const LOOKS = {
  Paused: "badgeSecondaryNeutral",
  ScheduledPause: "badgeSecondaryNeutral",
  Blocked: "badgeSecondaryUrgent",
  Suspended: "badgeSecondaryUrgent",
} as const;

const isTold = (status: string): status is keyof typeof LOOKS => Object.hasOwn(LOOKS, status);

/** What keeps a device or a line off the network; nothing for an active one. */
export function StatusBadge({ status, testID }: { status: ConnectedDeviceStatus; testID?: string }) {
  if (!isTold(status)) return null;
  return (
    <Badge
      variation="status"
      upperCase={false}
      type={LOOKS[status]}
      text={text(`devicesTab.status.${status}`)}
      testID={testID}
    />
  );
}
