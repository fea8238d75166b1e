/*
 * Supplies the store finder with its labels, error texts and analytics; the stores themselves are
 * not part of it. The analytics are built once, when the module loads, and the same object goes
 * into each answer, so it must not be changed for a single call. The labels depend on the language
 * and are built anew each time.
 */
import type { StoreFinderData } from "@quarvel/features/store-finder/names";
import { speaking } from "../../frame/language";
import { forGuests } from "../../frame/routes";
import { linkClick } from "../services/reports";

/**
 * The default puts an empty string where the destination goes, and the clicks below all rely on
 * it.
 */
const click = (name: string, destination = "") => linkClick(name, destination);

/**
 * Only the event code and the link name vary between forms; the position and the empty destination
 * are fixed.
 */
const submit = (eventCode: string, linkName: string) => ({
  eventCode,
  linkName,
  linkPosition: "Body",
  linkDestinationUrl: "",
});

/**
 * Grouped by screen, the list and the details. Choosing a store is reported as a submitted form,
 * removing it as a plain click. Names stay English whatever the language of the labels.
 */
const analytics: StoreFinderData["analytics"] = {
  findStoreList: {
    goBackAnalytics: click("Back"),
    searchStoreFormResponse: submit("myQuarvel_FindStore_Search_Submit", "Search stores"),
  },
  findStoreDetails: {
    pageLoad: {
      friendlyPageName: "myQuarvel Shop Store Details Pg",
      locationUrl: "/myquarvelapp/virtual/shop/find-store/details",
      pageFunction: "Sales",
      lineOfBusiness: "Crossproduct",
      flowCode: "NA",
    },
    closeXAnalyticsLinkClick: click("Close store details"),
    mapItLinkClickAnalyticsV2: click("Map it"),
    callLinkClickAnalyticsV2: click("Call store"),
    unSetMyStoreLinkClickAnalyticsV2: click("Remove my store"),
    selectStoreFormResponse: submit("myQuarvel_FindStore_SetMyStore_Submit", "Set as my store"),
  },
};

export default forGuests((call): { data: StoreFinderData } => {
  const say = speaking(call);
  // "My store" stands in both the list labels and the details labels, so a new wording has to go
  // into both. The distance unit is the same in both languages.
  return {
    data: {
      analytics,
      storeListLabels: {
        nearbyStoreLabel: say("Stores nearby", "Tiendas cercanas"),
        distanceLabel: "mi",
        preferredStoreLabel: say("My store", "Mi tienda"),
      },
      errors: {
        noResultErrorLabels: {
          title: say("No stores here yet", "Aún no hay tiendas aquí"),
          message: say("Try a larger city nearby.", "Prueba con una ciudad más grande."),
        },
        noAddressErrorLabels: {
          title: say("Where should we look?", "¿Dónde buscamos?"),
          message: say(
            "Enter a city or ZIP code, or use your location.",
            "Escribe una ciudad o un código postal, o usa tu ubicación.",
          ),
        },
      },
      searchStoresInputLabels: {
        placeholder: say("City or ZIP code", "Ciudad o código postal"),
        noResultsLabel: say("We don't know this city", "No conocemos esta ciudad"),
        targetButtonRuduLabel: say("Use my location", "Usar mi ubicación"),
      },
      storeDetailsLabels: {
        myPreferredStore: say("My store", "Mi tienda"),
        setStore: say("Set as my store", "Elegir como mi tienda"),
        hoursLabel: say("Store hours", "Horario"),
        mapItLabel: say("Map it", "Ver mapa"),
        callLabel: say("Call", "Llamar"),
        mapRuduLabel: say("Open the map", "Abrir el mapa"),
        shopImageRuduLabel: say("Enlarge the picture of the store", "Ampliar la foto de la tienda"),
        closeButtonRuduLabel: say("Close the picture", "Cerrar la foto"),
      },
    },
  };
});
