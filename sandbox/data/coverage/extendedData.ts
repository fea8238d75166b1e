import type { MapExtendedData, NetworkMapAnalytics, NetworkMapTexts } from "@quarvel/features/coverage-map";
import type { Language } from "../../frame/language";
import { linkClick } from "../services/reports";

/** Only what the app has no words of its own for. */
const TEXTS: Record<Language, NetworkMapTexts> = {
  en: {
    cellTowerCard: { disclaimer: "Note: Tower locations are approximate." },
    searchResultAddressCard: {
      addressLabel: "Address",
      disclaimer: "Note: Coverage is approximate and may be weaker indoors.",
    },
  },
  es: {
    cellTowerCard: { disclaimer: "Nota: La ubicación de las torres es aproximada." },
    searchResultAddressCard: {
      addressLabel: "Dirección",
      disclaimer: "Nota: La cobertura es aproximada y puede ser menor en interiores.",
    },
  },
};

const urlOf = (path: string) => `/myquarvelapp/virtual/networkmap/${path}`;
export const MAP_PAGE_URL = urlOf("coverage/details");

const page = (name: string, path: string) => ({
  friendlyPageName: `myQuarvel Native Network Map ${name} Pg`,
  locationUrl: urlOf(path),
  pageFunction: "Service",
  flowCode: "Caspery~NetworkMap",
  lineOfBusiness: "Network",
});

const tray = (name: string, path: string) => ({
  pageLoad: page(`${name} Modal`, `${path}/modal`),
  xClick: linkClick("close_x", MAP_PAGE_URL),
  drawerClose: linkClick("close_drawer", MAP_PAGE_URL),
});

const analytics: NetworkMapAnalytics = {
  networkMapPage: {
    pageLoad: page("Coverage Details", "coverage/details"),
    searchClick: linkClick("search", urlOf("search/modal")),
    searchThisAreaClick: linkClick("search_this_area", MAP_PAGE_URL),
    recenterClick: linkClick("recenter", MAP_PAGE_URL),
    markerClick: linkClick("marker", MAP_PAGE_URL),
    networkMapDataSystemEvent: { eventCode: "myQuarvel_NetworkMap_Data_Display" },
  },
  publicWifiModal: {
    ...tray("Public Wi-fi", "publicwifi"),
    getDirectionsClick: linkClick("get_directions", ""),
  },
  availableCellTowerModal: {
    ...tray("Available Cell Tower", "celltower"),
    activePageLoad: page("Active Cell Tower Modal", "activecelltower/modal"),
  },
  yourSearchModalPage: tray("Your Search", "yoursearch"),
  connectionStatusModal: tray("Connection Status", "status"),
  searchLocationModal: {
    addressAutoCompleteFormResponse: {
      ...linkClick("address", MAP_PAGE_URL),
      eventCode: "myQuarvel_NetworkMap_Search_Submit",
    },
  },
};

export const mapExtendedData = (language: Language): MapExtendedData => ({
  texts: TEXTS[language],
  analytics,
});
