/*
 * Shows a lock status as a badge, in success colours when locked and in neutral ones otherwise.
 */
import { Badge } from "@quarvel/ui/design-system/badge";
import { WalStatus } from "./lock";
import { text } from "./texts";

export function LockBadge({ status }: { status: WalStatus }) {
  const isLocked = status === WalStatus.LOCKED;
  // Other statuses take the words of UNKNOWN, so no text key is built from an unexpected value.
  const isKnown = isLocked || status === WalStatus.UNLOCKED;
  return (
    <Badge
      variation="status"
      upperCase={false}
      type={isLocked ? "badgeSecondarySuccess" : "badgeSecondaryNeutral"}
      text={text(`wirelessAccountLock.statuses.${isKnown ? status : WalStatus.UNKNOWN}`)}
    />
  );
}
