import type { IconName } from "@quarvel/ui/icons/ds";

/** The icons of the support tools, by the names that the server gives them. */
export const icons = new Map<string | undefined, IconName>([
  ["gear", "Gear"],
  ["devices", "Devices"],
  // It stands before the restart of the gateway.
  ["history", "Sync"],
  ["meter", "HighMeter"],
  ["wrench", "Wrench"],
  ["clipboard", "Document"],
  ["wirelessNetwork", "WirelessNetwork"],
  ["message", "Message4"],
  ["quickSync", "Sync"],
  ["blocked", "Restricted"],
  ["paused", "PauseCircle"],
  ["resume", "PlayCircle"],
]);
