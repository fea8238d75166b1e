/*
 * Names the refresh stack and its three screens, and adds their params to the frame's own screen
 * types, so that navigation to them is type-checked.
 */
import type { Nested } from "@quarvel/frame/navigation/screens";

export const WirelessRefreshStackScreenName = {
  WIRELESS_REFRESH_STACK_SCREEN: "wirelessRefreshStackScreen",
  START_WIRELESS_REFRESH: "startWirelessRefresh",
  WIRELESS_REFRESH: "wirelessRefresh",
  WIRELESS_REFRESH_RESULT: "wirelessRefreshResult",
} as const;

/**
 * Optional, so each screen must cope with a missing line; the running step shows an error then.
 */
type LineParams = { ctn?: string };

declare module "@quarvel/frame/navigation/screens" {
  interface Screens {
    wirelessRefreshStackScreen: Nested<"startWirelessRefresh" | "wirelessRefresh" | "wirelessRefreshResult">;
    startWirelessRefresh: LineParams | undefined;
    wirelessRefresh: LineParams | undefined;
    /** The outcome is a `RefreshStatus`; one without an answer may have worked all the same. */
    wirelessRefreshResult: (LineParams & { outcome?: string; isLikely?: boolean }) | undefined;
  }
}
