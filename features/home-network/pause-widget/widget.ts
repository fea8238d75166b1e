import type { FormResponse, LinkClick } from "@quarvel/core/analytics";
import { createIdsMap } from "@quarvel/core/utils/pure";
import type { ConnectedDeviceStatus, PauseType } from "@quarvel/features/home-network/names";

/** One page of the widget: a profile, a device or a line. */
export interface PauseItem {
  pauseType: PauseType;
  status: ConnectedDeviceStatus;
  /** In milliseconds since the epoch; absent when a pause has no end. */
  pausedUntil?: number;
  id?: string;
  macId?: string;
  ctn?: string;
  ban?: string;
  name: string;
  /** Of a profile. */
  initials?: string;
  /** The kind of a device. */
  type?: string;
  imageUrl?: string;
  /** The line under the name, such as "3 devices". */
  includedDevices?: string;
  analytics?: { linkClick?: LinkClick };
}

type WidgetAnalytics = Partial<
  Record<"profilePause" | "profileResume" | "deviceResume" | "wirelessDeviceResume", FormResponse> &
    Record<"profileDetailsClick" | "deviceDetails" | "wirelessDetails", LinkClick>
>;

/** What a button of the widget leads to. */
export interface WidgetAction {
  type: "manageDevices" | "addProfile";
  label: string;
  /** The home in which a profile is made. */
  ban?: string;
  linkClick?: LinkClick;
}

export interface ZeroState {
  title?: string;
  description?: string;
  action?: WidgetAction;
}

export interface PauseWidgetData {
  title?: string;
  items?: PauseItem[];
  analytics?: WidgetAnalytics;
  screenNavigation?: Partial<Record<"profileDetails" | "deviceDetails", string>>;
  manageDevices?: WidgetAction;
  zeroState?: ZeroState;
}

export const keyOf = ({ id, macId, ctn }: PauseItem) => id ?? macId ?? ctn ?? "";

export const ProfileDevicePauseWidgetTestId = createIdsMap(
  [
    "container",
    "manageDevice",
    "name",
    "initials",
    "includedDevices",
    "playPauseIconContainer",
    "lottieContainer",
    "resetLabel",
    "zeroStateContainer",
    "routerIcon",
  ],
  "ProfileDevicePauseWidget",
);
