import type { FormResponse, LinkClick, PageLoad } from "@quarvel/core/analytics";

/** How a search was made, as reports tell it. */
export const SearchMethod = { CITY_AND_STATE: "City~State", ZIP_CODE: "ZipCode" } as const;
export type SearchMethod = (typeof SearchMethod)[keyof typeof SearchMethod];

/** The words for whether a store is open. */
export const OpenCloseLabels = {
  OPEN_LABEL: "Open",
  CLOSED_LABEL: "Closed",
  CLOSES_SOON_LABEL: "Closing soon",
} as const;

/** What a row of a store's details is about: a service, its address or its phone. */
export const StoreServices = {
  IN_STORE_SHOPPING: "has_in_store_shopping",
  IN_STORE_PICKUP: "has_in_store_pickup",
  CURBSIDE_PICKUP: "has_curbside_pickup",
  DELIVERY: "has_delivery",
  MESSAGE_TWO: "message_two",
  PINPOINT: "pinpoint",
  PHONE: "phone",
} as const;

/** The same services by the pictures of the list finder's details. */
export const FindAStoreIconsTypes = {
  SHOPPING_BAG: "shoppingBag",
  CAR: "car",
  RETAIL_STORE: "retailStore",
  MESSAGE_TWO: "message2",
  PERSONAL_DELIVERY: "personalDelivery",
  EMPTY: "",
} as const;

export interface PhysicalAddress {
  street?: string;
  /** A suite, or the mall that the store is in. */
  street2?: string;
  city?: string;
  state?: string;
  postal?: string;
}

export interface StoreLocation {
  /** Decimal degrees, as numbers or texts. */
  latLon?: { latitude: number | string; longitude: number | string };
  physicalAddress?: PhysicalAddress;
}

export interface StoreStatus {
  currentStoreStatusLabel?: string;
  /** "Closes at 9:00 p.m." */
  currentStoreStatusText?: string;
  /** A colour, or the name of one in the palette. */
  currentStoreStatusColor?: string;
}

export interface StoreService {
  id?: string;
  icon?: string;
  title: string;
}

/** A store as the search delivers it. What the store data lacks is absent. */
export interface StoreRecord {
  storeId: string | number;
  storeName: string;
  storeLocation?: StoreLocation;
  currentStoreStatus?: StoreStatus;
  dailyOperatingHours?: { day: string; opens: string; closes: string }[];
  /** For people to read: one day or a run of days in each row. */
  mappedHours?: { day: string; hours: string }[];
  /** Then `mappedHours` are the seven days, from Monday on. */
  allDaysDifferent?: boolean;
  services?: StoreService[];
  phoneNumber?: string;
  storeFrontImageUrl?: string;
  /** In miles, from the place that was asked about. */
  distance?: number;
}

export interface CityWithState {
  city: string;
  state: string;
}

export interface TitleAndMessage {
  title?: string;
  message?: string;
}

export interface StoreListLabels {
  nearbyStoreLabel?: string;
  /** Follows the number. */
  distanceLabel?: string;
  preferredStoreLabel?: string;
}

export interface StoreErrorLabels {
  noResultErrorLabels?: TitleAndMessage;
  noAddressErrorLabels?: TitleAndMessage;
}

export interface SearchStoresInputLabels {
  placeholder?: string;
  /** For a city that nobody knows. */
  noResultsLabel?: string;
  targetButtonRuduLabel?: string;
}

export interface StoreDetailsLabels {
  /** On the button of the store that is the customer's own, and of any other. */
  myPreferredStore?: string;
  setStore?: string;
  hoursLabel?: string;
  mapItLabel?: string;
  callLabel?: string;
  mapRuduLabel?: string;
  shopImageRuduLabel?: string;
  closeButtonRuduLabel?: string;
}

export interface StoreDetailsAnalytics {
  pageLoad?: PageLoad;
  closeXAnalyticsLinkClick?: LinkClick;
  mapItLinkClickAnalyticsV2?: LinkClick;
  callLinkClickAnalyticsV2?: LinkClick;
  unSetMyStoreLinkClickAnalyticsV2?: LinkClick;
  selectStoreFormResponse?: FormResponse;
}

export interface StoreFinderAnalytics {
  findStoreList?: { goBackAnalytics?: LinkClick; searchStoreFormResponse?: FormResponse };
  findStoreDetails?: StoreDetailsAnalytics;
}

/** The `data` of the finder's card, the same for both finders. */
export interface StoreFinderData {
  analytics?: StoreFinderAnalytics;
  storeListLabels?: StoreListLabels;
  errors?: StoreErrorLabels;
  searchStoresInputLabels?: SearchStoresInputLabels;
  storeDetailsLabels?: StoreDetailsLabels;
}

declare module "@quarvel/frame/navigation/screens" {
  interface Screens {
    ShopMakeoverStoreDetails: {
      store: StoreRecord;
      labels?: StoreDetailsLabels;
      analytics?: StoreDetailsAnalytics;
    };
  }
}
