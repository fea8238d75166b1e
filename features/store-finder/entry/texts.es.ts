/*
 * Holds the Spanish words of the store finder under the same keys as the English ones. The import
 * is for types only, so it does not load the English words.
 */
import type { en } from "./texts.en";

/**
 * The type demands each key of en, so a label added there alone fails type checking here. The
 * words can differ because en is not declared as const, which leaves its values typed as plain
 * strings.
 */
export const es: typeof en = {
  storeFinder: {
    storeListLabels: {
      nearbyStoreLabel: "Tiendas cercanas",
      distanceLabel: "mi",
      preferredStoreLabel: "Mi tienda",
    },
    errors: {
      noResultErrorLabels: {
        title: "No encontramos tiendas",
        message: "Prueba con otra ciudad o código postal.",
      },
      noAddressErrorLabels: {
        title: "¿Dónde buscamos?",
        message: "Escribe una ciudad o un código postal, o usa tu ubicación.",
      },
    },
    searchStoresInputLabels: {
      noResultsLabel: "No conocemos esta ciudad",
      targetButtonRuduLabel: "Usar mi ubicación",
    },
    storeDetailsLabels: {
      myPreferredStore: "Mi tienda",
      setStore: "Elegir como mi tienda",
      hoursLabel: "Horario",
      mapItLabel: "Mapa",
      callLabel: "Llamar",
      mapRuduLabel: "Abrir el mapa",
      shopImageRuduLabel: "Ampliar la foto de la tienda",
      closeButtonRuduLabel: "Cerrar la foto",
    },
  },
};
