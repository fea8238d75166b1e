import type { LinkClick } from "@quarvel/core/analytics";

export const ManageWifiScreenName = { MANAGE_WIFI_SETTINGS: "ManageWifiSettings" } as const;

type Clicks<Key extends string> = Partial<Record<Key | "closeClick" | "cancelClick", LinkClick>>;

/** The link clicks that the opening card brings along. The digits are bands. */
export interface ManageWifiAnalytics {
  guestModal?: Clicks<"createClick" | "editClick" | "shareClick">;
  editModal?: Clicks<"main" | "2" | "5" | "6">;
  shareModal?: Clicks<"main" | "2" | "5" | "6">;
}

declare module "@quarvel/frame/navigation/screens" {
  interface Screens {
    ManageWifiSettings: { ban?: string; analytics?: ManageWifiAnalytics } | undefined;
  }
}
