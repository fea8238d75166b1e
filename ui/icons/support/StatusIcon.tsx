/*
 * Maps a status name to an icon and a palette key, then draws the icon in that colour.
 * `getStatusIcon` calls no hook and takes the palette from its caller; `StatusIcon` reads it with
 * the hook.
 */
import { type ColorKey, type Palette, useColors } from "@quarvel/ui/design-system/tokens";
import type { ReactElement } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import {
  calendarNewIcon,
  caseManagementIcon,
  giftIcon,
  noWifiIcon,
  thumbsUpIcon,
  vanIcon,
  wrenchIcon,
} from "./icons";

/**
 * Being a `Map`, it finds nothing for names such as "constructor"; `undefined` in the key type
 * lets a missing name be looked up without a check.
 */
const STATUS_ICONS = new Map<string | undefined, [typeof wrenchIcon, ColorKey]>([
  ["appointment", [calendarNewIcon, "iconNeutral"]],
  ["case", [caseManagementIcon, "iconNeutral"]],
  ["delivery", [vanIcon, "iconNeutral"]],
  ["outage", [noWifiIcon, "iconUrgent"]],
  ["repair", [wrenchIcon, "iconNeutral"]],
  ["resolved", [thumbsUpIcon, "iconSuccess"]],
  ["reward", [giftIcon, "iconNeutral"]],
]);

/** Names come from the server; an unknown one draws nothing. */
export function getStatusIcon(
  icon: string | undefined,
  colors: Palette,
  style: StyleProp<ViewStyle> = {},
): ReactElement | null {
  const found = STATUS_ICONS.get(icon);
  if (!found) return null;
  // For "outage" this gives `noWifiIcon` and `colors.iconUrgent`.
  const [draw, colorKey] = found;
  return draw(colors[colorKey], style);
}

export function StatusIcon({ icon, customStyle }: { icon?: string; customStyle?: StyleProp<ViewStyle> }) {
  return getStatusIcon(icon, useColors(), customStyle);
}
