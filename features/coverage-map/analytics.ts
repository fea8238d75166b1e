/*
 * Builds the analytics records of the map page and its trays from a few small helpers, so that
 * names and addresses follow one pattern. Page loads, clicks and the paired close events are
 * assembled once, when the module loads.
 */
import type { LinkClick } from "@quarvel/core/analytics";
import type { NetworkMapAnalytics } from "./records";

/**
 * Must stand above `MAP_PAGE_URL`, which calls it while the module loads.
 */
const urlOf = (path: string) => `/myquarvelapp/virtual/networkmap/${path}`;
const MAP_PAGE_URL = urlOf("coverage/details");

/**
 * The name goes in the middle: "Coverage Details" gives "myQuarvel Native Network Map Coverage
 * Details Pg".
 */
const page = (name: string, path: string) => ({
  friendlyPageName: `myQuarvel Native Network Map ${name} Pg`,
  locationUrl: urlOf(path),
  pageFunction: "Service",
  flowCode: "Caspery~NetworkMap",
  lineOfBusiness: "Network",
});

const click = (linkName: string, linkDestinationUrl: string): LinkClick => ({
  linkName,
  linkPosition: "Body",
  linkDestinationUrl,
});

/**
 * Adds "Modal" and "/modal" itself, so callers pass the bare name and path: "yoursearch" ends in
 * `networkmap/yoursearch/modal`. Both ways of closing lead back to the map page.
 */
const tray = (name: string, path: string) => ({
  pageLoad: page(`${name} Modal`, `${path}/modal`),
  xClick: click("close_x", MAP_PAGE_URL),
  drawerClose: click("close_drawer", MAP_PAGE_URL),
});

/** The events of the map and its trays, unless the server describes them. */
export const OWN_ANALYTICS: NetworkMapAnalytics = {
  networkMapPage: {
    pageLoad: page("Coverage Details", "coverage/details"),
    searchClick: click("search", urlOf("search/modal")),
    searchThisAreaClick: click("search_this_area", MAP_PAGE_URL),
    recenterClick: click("recenter", MAP_PAGE_URL),
    markerClick: click("marker", MAP_PAGE_URL),
    networkMapDataSystemEvent: { eventCode: "myQuarvel_NetworkMap_Data_Display" },
  },
  publicWifiModal: {
    ...tray("Public Wi-fi", "publicwifi"),
    getDirectionsClick: click("get_directions", ""),
  },
  availableCellTowerModal: {
    ...tray("Available Cell Tower", "celltower"),
    activePageLoad: page("Active Cell Tower Modal", "activecelltower/modal"),
  },
  yourSearchModalPage: tray("Your Search", "yoursearch"),
  connectionStatusModal: tray("Connection Status", "status"),
  searchLocationModal: {
    addressAutoCompleteFormResponse: {
      ...click("address", MAP_PAGE_URL),
      eventCode: "myQuarvel_NetworkMap_Search_Submit",
    },
  },
};
