/*
 * Maps the ids of pages and links to what analytics reports for them: an address, a friendly name,
 * an event code and the address of a notice. Each getter reads one field of the shared table and,
 * where the entry or the field is missing, builds a string from the id, so a lookup does not fail.
 * `getPageByActionType` works one step earlier: it turns a device action into a page id, which the
 * getters then take. That step throws for an action it does not know.
 */
import { DeviceActionTypes } from "@quarvel/features/home-network/names";
import {
  InternetStackScreenName,
  SupportStackScreenName,
  WirelessDevicePlanDetailsScreens,
} from "@quarvel/frame/navigation/screen-names";

/** A page on which a sheet may lie has its screen's name: closing the sheet is reported by that. */
export const Pages = {
  ADD_PROFILE_MODAL: "AddProfileModal",
  CHOOSE_DEVICES_MODAL: "ChooseDevicesModal",
  CONFIRM_DEVICE_BLOCK_MODAL: "ConfirmDeviceBlockModal",
  CREATE_EDIT_PROFILE_SCREEN: "CreateEditProfile",
  CREATE_PROFILE_MODAL: "CreateProfileModal",
  DELETE_PROFILE_MODAL: "DeleteProfileModal",
  DEVICE_DETAIL: "DeviceDetail",
  DEVICE_DETAILS: InternetStackScreenName.DEVICE_DETAILS,
  DEVICE_EDIT_PAGE: "DeviceEdit",
  DOWNTIME_MODAL: "DowntimeModal",
  DOWNTIME_TOGGLE: "DowntimeToggle",
  EDIT_PROFILE_MODAL: "EditProfileModal",
  HOME: "DynamicHome",
  MY_DEVICES: InternetStackScreenName.MY_DEVICES,
  PAUSE_DEVICE_NOTIFY_MODAL: "PauseDeviceNotifyModal",
  PAUSE_DURATION_MODAL: "PauseDurationModal",
  PAUSE_PROFILE_NOTIFY_MODAL: "PauseProfileNotifyModal",
  PAUSE_WIRELESS_DEVICE_NOTIFY_MODAL: "PauseWirelessDeviceNotifyModal",
  PROFILE_DETAILS: SupportStackScreenName.PROFILE_DETAILS,
  PROFILES: "Profiles",
  SCHEDULE_DOWNTIME_NOTIFY_MODAL: "ScheduleDowntimeNotifyModal",
  TIME_PICKER_MODAL: "TimePickerModal",
  TIMEZONE_MODAL: "TimezoneModal",
  VIEW_PROFILE: "ViewProfile",
} as const;

/**
 * These ids are keys of the same table as those of `Pages`, so a link must not take a page's id:
 * the later entry would replace the earlier. `BACK_ARROW` has no entry, and its event code would
 * be built as "myQuarvel_SupportInternet_Back_Arrow_Submit".
 */
export const Links = {
  BACK_ARROW: "Back_Arrow",
  DELETE_DOWNTIME: "DeleteDowntime",
  DOWNTIME_TOGGLE_OFF: "DowntimeToggleOff",
  DOWNTIME_TOGGLE_ON: "DowntimeToggleOn",
  PAUSE_PROFILE: "PauseProfile",
  RESUME_PROFILE: "ResumeProfile",
} as const;

/**
 * Each field is optional and falls back by itself, so an entry may hold just the part that its
 * page or link needs.
 */
interface Entry {
  /**
   * The address of the page's own load, and the default that `sendPageLoadAnalytics` takes when
   * its caller gives none.
   */
  url?: string;
  /**
   * The friendly name. `Pages.PROFILES` leaves it out and is therefore reported as
   * "/virtual/rnsupport/Profiles".
   */
  name?: string;
  /**
   * Sent with a form response when the step has succeeded. Several ids may share one: the downtime
   * modal and `DOWNTIME_TOGGLE` both report the scheduled downtime.
   */
  eventCode?: string;
  /** The address under which the cards of a wireless line report this notice. */
  alertUrl?: string;
}

/**
 * Typed as partial so that a lookup by any string may give undefined, which makes the getters deal
 * with a missing entry. The keys are the values of the constants, not their names: `Pages.HOME` is
 * found under "DynamicHome". Changing such a value moves the entry with it, but also changes any
 * string that is built from the id.
 */
const PAGE_MAP: Partial<Record<string, Entry>> = {
  [Pages.CREATE_PROFILE_MODAL]: {
    url: "/myquarvelapp/virtual/support/createprofile/modal",
    name: "myQuarvel Native Support Create Profile Modal Pg",
    eventCode: "myQuarvel_Native_Support_Profile_Create_Submit",
  },
  [Pages.EDIT_PROFILE_MODAL]: {
    url: "/myquarvelapp/virtual/support/editprofile/modal",
    name: "myQuarvel Native Support Edit Profile Modal Pg",
    eventCode: "myQuarvel_Native_Support_Profile_Save_Submit",
  },
  [Pages.DELETE_PROFILE_MODAL]: {
    url: "/myquarvelapp/virtual/support/deleteprofile/modal",
    name: "myQuarvel Native Support Delete Profile Modal Pg",
    eventCode: "myQuarvel_Native_Support_Profile_Delete_Submit",
  },
  [Pages.PROFILES]: { url: "/myquarvelapp/virtual/devices/profiles" },
  [Pages.VIEW_PROFILE]: {
    url: "/myquarvelapp/virtual/rnsupportinternet/profilesummary",
    name: "myQuarvel Native Support Profile Summary Pg",
  },
  [Pages.TIME_PICKER_MODAL]: {
    url: "/myquarvelapp/virtual/support/timeselector/modal",
    name: "myQuarvel Native Support Time Selector Modal Pg",
  },
  [Pages.MY_DEVICES]: {
    url: "/myquarvelapp/virtual/rnsupportinternet/connecteddevices",
    name: "myQuarvel Native Support Internet Connected Devices Pg",
  },
  [Pages.DEVICE_DETAILS]: {
    url: "/myquarvelapp/virtual/rnsupportinternet/connecteddevicedetails",
    name: "myQuarvel Native Support Internet Connected Device Details Pg",
  },
  [Pages.PROFILE_DETAILS]: {
    url: "/myquarvelapp/virtual/support/profilesummary",
    name: "myQuarvel Native Support Profile Summary Pg",
  },
  [Pages.CHOOSE_DEVICES_MODAL]: {
    url: "/myquarvelapp/virtual/support/managedevicesprofile/modal",
    name: "myQuarvel Native Support Manage Devices Profile Modal Pg",
    eventCode: "myQuarvel_Native_Support_Profile_SelectDevices_Submit",
  },
  [Pages.DOWNTIME_MODAL]: {
    url: "/myquarvelapp/virtual/support/scheduledowntime/modal",
    name: "myQuarvel Native Support Schedule Downtime Modal Pg",
    eventCode: "myQuarvel_Native_Support_Profile_DowntimeScheduled_Submit",
  },
  [Pages.DOWNTIME_TOGGLE]: { eventCode: "myQuarvel_Native_Support_Profile_DowntimeScheduled_Submit" },
  [Pages.SCHEDULE_DOWNTIME_NOTIFY_MODAL]: {
    url: "/myquarvelapp/virtual/support/scheduledowntime/notify/modal",
    name: "myQuarvel Native Support Schedule Downtime Notify Modal Pg",
    alertUrl: "/myquarvelapp/virtual/support/scheduledowntime/notify/modal",
  },
  [Pages.DEVICE_DETAIL]: { url: "/myquarvelapp/virtual/wireless/devicedetails" },
  [WirelessDevicePlanDetailsScreens.WIRELESS_DEVICE_DETAILS_PAGE]: {
    url: "/myquarvelapp/virtual/wireless/devicedetails",
  },
  [Pages.ADD_PROFILE_MODAL]: {
    url: "/myquarvelapp/virtual/support/adddeviceprofile/modal",
    name: "myQuarvel Native Support Add Device Profile Modal Pg",
  },
  // The names of these two notices are crossed in the reports that are built on them.
  [Pages.PAUSE_DEVICE_NOTIFY_MODAL]: {
    url: "/myquarvelapp/virtual/support/pausedurationprofile/modal",
    name: "myQuarvel Native Support Pause Profile Notify Modal Pg",
    alertUrl: "/myquarvelapp/virtual/support/internet/connecteddevicepause/notify/modal",
  },
  [Pages.PAUSE_PROFILE_NOTIFY_MODAL]: {
    url: "/myquarvelapp/virtual/support/pausedurationprofile/modal",
    name: "myQuarvel Native Support Internet Connected Device Pause Notify Modal Pg",
    alertUrl: "/myquarvelapp/virtual/support/pauseprofile/notify/modal",
  },
  [Pages.PAUSE_DURATION_MODAL]: {
    url: "/myquarvelapp/virtual/support/pausedurationprofile/modal",
    name: "myQuarvel Native Support Pause Duration Profile Modal Pg",
  },
  [Pages.CONFIRM_DEVICE_BLOCK_MODAL]: {
    name: "myQuarvel Native Support Internet Connected Device Block Modal Pg",
    alertUrl: "/myquarvelapp/virtual/support/internet/connecteddeviceblock/modal",
  },
  [Pages.CREATE_EDIT_PROFILE_SCREEN]: { url: "/myquarvelapp/virtual/support/createprofile/modal" },
  [Pages.TIMEZONE_MODAL]: {
    url: "/myquarvelapp/virtual/support/timezone/modal",
    name: "myQuarvel Native Support Timezone Modal Pg",
  },
  [Pages.DEVICE_EDIT_PAGE]: {
    url: "/myquarvelapp/virtual/support/internet/connecteddevicedetails/edit/modal",
    name: "myQuarvel Native Support Internet Connected Device Details Edit Modal Pg",
  },
  [Pages.HOME]: { url: "/myquarvelapp/virtual/home", name: "myQuarvel Native Home Pg" },
  [Links.DELETE_DOWNTIME]: { eventCode: "myQuarvel_Native_Support_Profile_DowntimeScheduled_Delete_Submit" },
  [Links.DOWNTIME_TOGGLE_ON]: {
    eventCode: "myQuarvel_Native_Support_Profile_DowntimeScheduled_ToggleOn_Submit",
  },
  [Links.DOWNTIME_TOGGLE_OFF]: {
    eventCode: "myQuarvel_Native_Support_Profile_DowntimeScheduled_ToggleOff_Submit",
  },
  [Links.PAUSE_PROFILE]: { eventCode: "myQuarvel_Native_Support_Profile_Pause_Submit" },
  [Links.RESUME_PROFILE]: { eventCode: "myQuarvel_Native_Support_Profile_Resume_Submit" },
};

// So are the fallbacks: an unknown page has a name for its address, and an address for its name.
const fallbackUrl = (id: string) => `myQuarvel Native Support ${id} Pg`;

/**
 * `??` falls back only on null or undefined, so an empty string put in the table would be sent as
 * it is. The same holds for the three getters below.
 */
export const getPageUrl = (id = "") => PAGE_MAP[id]?.url ?? fallbackUrl(id);
/**
 * Does not try `url` when `alertUrl` is missing. "TimezoneModal" has an address of its own, yet
 * this gives "myQuarvel Native Support TimezoneModal Pg", so a notice that wireless cards report
 * needs its `alertUrl` in the table.
 */
export const getAlertPageURL = (id = "") => PAGE_MAP[id]?.alertUrl ?? fallbackUrl(id);
/**
 * An entry without a name counts as unknown here: "CreateEditProfile" has an address, but its name
 * becomes "/virtual/rnsupport/CreateEditProfile".
 */
export const getFriendlyName = (id = "") => PAGE_MAP[id]?.name ?? `/virtual/rnsupport/${id}`;
/**
 * "PauseProfile" gives the code in the table, "myQuarvel_Native_Support_Profile_Pause_Submit". An
 * id without one, such as "TimezoneModal", gives "myQuarvel_SupportInternet_TimezoneModal_Submit".
 */
export const getEventCode = (id = "") => PAGE_MAP[id]?.eventCode ?? `myQuarvel_SupportInternet_${id}_Submit`;

/**
 * An action needs a row here before `getPageByActionType` can be called with it. The page it names
 * need not be in the table above: `PAUSE_WIRELESS_DEVICE_NOTIFY_MODAL` is not, so its name and
 * addresses come from the fallbacks.
 */
const NOTICES: Partial<Record<string, string>> = {
  [DeviceActionTypes.PAUSE_DEVICE]: Pages.PAUSE_DEVICE_NOTIFY_MODAL,
  [DeviceActionTypes.PAUSE_WIRELESS_DEVICE]: Pages.PAUSE_WIRELESS_DEVICE_NOTIFY_MODAL,
  [DeviceActionTypes.PAUSE_PROFILE]: Pages.PAUSE_PROFILE_NOTIFY_MODAL,
  [DeviceActionTypes.BLOCK_DEVICE]: Pages.CONFIRM_DEVICE_BLOCK_MODAL,
  [DeviceActionTypes.DOWNTIME]: Pages.SCHEDULE_DOWNTIME_NOTIFY_MODAL,
};

/** The page of the notice that comes before an action. */
export function getPageByActionType(actionType: DeviceActionTypes): string {
  const page = NOTICES[actionType];
  // There is no id from which a fallback could be built, so an action without a notice stops here
  // instead of being reported under a wrong page. Callers must pass one of the five actions above.
  if (!page) throw new Error(`Unknown action type: ${actionType}`);
  return page;
}
