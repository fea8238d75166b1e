/** A flat map of data-layer fields. A dot in "page.location.url" is part of the name, never a level. */
export type OptionalData = Record<string, unknown>;

export interface PageLoad {
  friendlyPageName?: string;
  /** A virtual path that begins "/myquarvelapp/virtual/". */
  locationUrl?: string;
  pageFunction?: string;
  flowCode?: string;
  lineOfBusiness?: string;
  optionalData?: OptionalData;
}

export interface LinkClick {
  linkName?: string;
  linkPosition?: string;
  linkDestinationUrl?: string;
  optionalData?: OptionalData;
}

export interface Impression {
  /** Where the slot stands on its page, and the component in its slot. */
  slotOrder?: number | string;
  componentOrder?: number | string;
  contentSystem?: string;
  contentFriendlyName?: string;
  componentName?: string;
  optionalData?: OptionalData;
}

export interface ImpressionClick extends LinkClick, Impression {}

export interface SystemEvent {
  /** "0" for success, else the error's code or message. */
  statusCode?: string;
  /** 1 or 0. */
  successFlag?: number | string;
  eventCode?: string;
  optionalData?: OptionalData;
}

export interface FormResponse extends LinkClick, SystemEvent {}

/** What the collection service gets: the fields that the kind of event requires, and all others. */
export interface EventRecord {
  evtDetails: Record<string, unknown>;
  optionalData: OptionalData;
}

/** Describes the page that an event belongs to, in the data layer's own names. */
export interface PageModel {
  "page.pageInfo.friendlyPageName"?: string;
  "page.location.url"?: string;
  optionalData?: OptionalData;
  [field: string]: unknown;
}

/** One field of the older content feeds. */
export interface ReportField {
  rptFieldNam?: string;
  rptFieldVal?: string;
}

/** An event as server content brings it: `data` fits the operation for its `type`. */
export interface AnalyticsItem {
  type: string;
  data: PageLoad & ImpressionClick & FormResponse;
}

/** What analytics asks of the login. */
export interface AnalyticsConfig {
  isLoggedIn(): boolean;
  getAccessId(): string | undefined;
  getLoggedInBan(): string | undefined;
  /** The account of the line in focus; empty when none is. */
  getDeviceInFocusBan(): string;
}
