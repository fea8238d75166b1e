/*
 * Turns a unit's online flag into a status and draws it as a badge, or as a spinner during a
 * restart. An unknown state passes through both steps as undefined and ends in no mark.
 */
import { RouterStatus } from "@quarvel/features/home-network/names";
import { LoadingIndicator } from "@quarvel/ui/design-system/animation";
import { Badge } from "@quarvel/ui/design-system/badge";
import { IconSize } from "@quarvel/ui/design-system/tokens";
import { View } from "react-native";
import { text } from "./texts";

/**
 * The keys also end the text keys below, so a new status needs a style here and a text in each
 * language.
 */
const statusStyles = { online: "badgeSecondarySuccess", offline: "badgeSecondaryUrgent" } as const;

/** Nothing for a unit of which the back end does not tell it. */
export function statusOf({ online }: { online?: boolean }) {
  // Only undefined means unknown: false has to come out as offline.
  if (online === undefined) return undefined;
  return online ? RouterStatus.ONLINE : RouterStatus.OFFLINE;
}

export interface UnitStatusProps {
  status?: keyof typeof statusStyles;
  rebooting?: boolean;
}

/** A unit that restarts has no status worth telling. */
export function UnitStatus({ status, rebooting }: UnitStatusProps) {
  if (rebooting) {
    return (
      <View accessible role="img" aria-label={text("networkHardware.restarting")}>
        <LoadingIndicator size={IconSize._MD} />
      </View>
    );
  }
  if (!status) return null;
  return (
    <Badge
      variation="status"
      upperCase={false}
      type={statusStyles[status]}
      text={text(`networkHardware.status.${status}`)}
    />
  );
}
