/*
 * Sends the page loads, link clicks and form results of the device group screens. Each record is
 * looked up by key, first among those a card brought and then in the tables here. One shared
 * record holds the card's set and the page that lies behind an open sheet. That page serves as the
 * default location of clicks and results, so screens must report loads, and sheets their opening
 * and closing, in the order they happen.
 */
import {
  AnalyticsManager,
  getPrevPageLoadEvent,
  LineOfBusiness,
  type LinkClick,
  LinkPosition,
  type PageLoad,
} from "@quarvel/core/analytics";
import { getErrorCode } from "@quarvel/core/network";
import { sessionValue } from "@quarvel/core/session";

const VIRTUAL = "/myquarvelapp/virtual/devicegroups";

/**
 * `path` is added to the common prefix: "downtime/edit" gives
 * "/myquarvelapp/virtual/devicegroups/downtime/edit".
 */
const page = (name: string, path: string): PageLoad => ({
  friendlyPageName: `myQuarvel Device Groups ${name} Pg`,
  locationUrl: `${VIRTUAL}/${path}`,
  pageFunction: "Account Management",
  lineOfBusiness: LineOfBusiness.HOME_SOLUTIONS,
  flowCode: "NA",
});

const PAGES = {
  deviceGroupDetailsPage: page("Details", "details"),
  deviceGroupCreatePage: page("Create", "create"),
  deviceGroupEditPage: page("Edit", "edit"),
  dgPauseConnectionModal: page("Pause Connection", "pause"),
  createDowntimeModal: page("Create Downtime", "downtime/create"),
  editDowntimeModal: page("Edit Downtime", "downtime/edit"),
  manageDowntimeModal: page("Manage Downtime", "downtime/manage"),
};
export type PageKey = keyof typeof PAGES;

/**
 * Without `to` the destination stays undefined, and `analyticsLinkClick` fills in the page in
 * front when it sends. With it, the address comes from `PAGES`, even if a card brings its own
 * record of that page.
 */
const click = (linkName: string, to?: PageKey): LinkClick => ({
  linkName,
  linkPosition: LinkPosition.BODY,
  linkDestinationUrl: to && PAGES[to].locationUrl,
});

const LINKS = {
  manageDeviceGroupClick: click("Manage device groups", "deviceGroupDetailsPage"),
  createDeviceGroupClickLander: click("Create device group", "deviceGroupCreatePage"),
  createDowntimeModalClose: click("Create downtime_Close"),
  editDowntimeModalClose: click("Edit downtime_Close"),
  manageDowntimeModalClose: click("Manage downtime_Close"),
};

/**
 * Kept out of `PAGES`, so it is no `PageKey` and a card can't replace it.
 */
const SWITCHER = page("Switch Account", "switchaccount");

/**
 * The destination is set after the spread, which would otherwise overwrite it with the undefined
 * that `click` leaves.
 */
export const switcherAnalytics = {
  linkClick: { ...click("Switch account"), linkDestinationUrl: SWITCHER.locationUrl },
  selectClick: click("Choose account", "deviceGroupDetailsPage"),
  pageLoad: SWITCHER,
};

const EVENT_CODES = {
  deviceGroupCreate: "myQuarvel_DeviceGroup_Create_Submit",
  deviceGroupUpdate: "myQuarvel_DeviceGroup_Update_Submit",
  deviceGroupDelete: "myQuarvel_DeviceGroup_Delete_Submit",
  deviceGroupPause: "myQuarvel_DeviceGroup_Pause_Submit",
  deviceGroupResume: "myQuarvel_DeviceGroup_Resume_Submit",
  downtimeCreate: "myQuarvel_DeviceGroup_Downtime_Create_Submit",
  downtimeUpdate: "myQuarvel_DeviceGroup_Downtime_Update_Submit",
  downtimeDelete: "myQuarvel_DeviceGroup_Downtime_Delete_Submit",
  downtimeON: "myQuarvel_DeviceGroup_Downtime_On_Submit",
  downtimeOFF: "myQuarvel_DeviceGroup_Downtime_Off_Submit",
};

/** A card may bring records of its own. Ours stand in for those it lacks. */
export interface GroupsAnalytics {
  /**
   * A record given here replaces ours whole; single fields aren't merged.
   */
  pageLoad?: Partial<Record<PageKey, PageLoad>>;
  linkClick?: Partial<Record<keyof typeof LINKS, LinkClick>>;
}

export interface ActionAnalytics {
  analyticsID: keyof typeof EVENT_CODES;
  linkName?: string;
  /** Where it was done; the screen in front when left out. */
  page?: PageKey;
  /**
   * The page in front when left out.
   */
  linkDestinationUrl?: string;
}

/**
 * `behindSheet` is set while a sheet is open and undefined otherwise.
 */
const dgAnalytics = sessionValue<{ ofCard?: GroupsAnalytics; behindSheet?: PageLoad }>(() => ({}));

/**
 * Has to run before the loads and clicks that should use the card's records. Undefined brings ours
 * back.
 */
export function setAnalyticsData(analytics: GroupsAnalytics | undefined): void {
  dgAnalytics.value.ofCard = analytics;
}

const pageLoadOf = (key: PageKey) => dgAnalytics.value.ofCard?.pageLoad?.[key] ?? PAGES[key];
const pageInFront = () => dgAnalytics.value.behindSheet ?? getPrevPageLoadEvent();

/** The page of the screen in front, whatever sheet lies over it. */
export const getDestinationUrl = () => pageInFront()?.locationUrl;

/**
 * A full page ends any sheet: what lay behind it is forgotten, so a later close event sends
 * nothing.
 */
export function analyticsPageLoad(key: PageKey): void {
  dgAnalytics.value.behindSheet = undefined;
  AnalyticsManager.sendRNPageLoad(pageLoadOf(key));
}

export function analyticsSheetLoad(key: PageKey): void {
  // Read before the sheet's own load is sent, so the sheet isn't taken for the page behind. When
  // one sheet opens over another, the first page is kept: details, then manage, then edit still
  // leaves details here.
  dgAnalytics.value.behindSheet = pageInFront();
  AnalyticsManager.sendRNPageLoad(pageLoadOf(key));
}

/** A sheet has gone, and the page behind it is seen again. */
export function analyticsPageLoadOnEventComplete(): void {
  const { behindSheet } = dgAnalytics.value;
  dgAnalytics.value.behindSheet = undefined;
  // Without an open sheet there is nothing to report, so a second call in a row is harmless.
  if (behindSheet) AnalyticsManager.sendRNPageLoad(behindSheet);
}

/**
 * A closing click names no destination, so it gets the page behind the sheet. It has to be sent
 * before `analyticsPageLoad` moves on to another page.
 */
export function analyticsLinkClick(key: keyof typeof LINKS): void {
  const link = dgAnalytics.value.ofCard?.linkClick?.[key] ?? LINKS[key];
  AnalyticsManager.sendRNLinkClick({
    ...link,
    linkDestinationUrl: link.linkDestinationUrl ?? getDestinationUrl(),
  });
}

/**
 * Reports the outcome of a submitted action: an error gives status "-1", flag 0 and its code as
 * the message; without one it is "0", 1 and "Success". `page` changes just the reported location,
 * not the link's destination.
 */
export function analyticsEvent(
  { analyticsID, page, linkName, linkDestinationUrl }: ActionAnalytics,
  error?: Error,
) {
  AnalyticsManager.sendRNFormResponse({
    eventCode: EVENT_CODES[analyticsID],
    linkName,
    linkPosition: LinkPosition.BODY,
    linkDestinationUrl: linkDestinationUrl ?? getDestinationUrl(),
    statusCode: error ? "-1" : "0",
    successFlag: error ? 0 : 1,
    optionalData: {
      "page.location.url": page ? pageLoadOf(page).locationUrl : getDestinationUrl(),
      statusMessage: error ? String(getErrorCode(error, "GROUPS")) : "Success",
    },
  });
}
