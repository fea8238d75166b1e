/*
 * Holds the English and Spanish wording for the location-sharing screens and for a short promotion
 * of Tovrin. Both constants are plain data, keyed first by language and then by the name of the
 * text, so a reader picks the language once and takes the whole set.
 */
import type { LocationLabels } from "@quarvel/features/locations";
import type { Language } from "../../frame/language";

/**
 * Required makes even those labels compulsory that LocationLabels lets a caller leave out, so a
 * text missing in one language fails to compile. The square brackets around the product name are
 * part of the string, in both languages.
 */
export const locationLabels: Record<Language, Required<LocationLabels>> = {
  en: {
    internetLocationDescription: "Add [Quarvel Wireless] to see your family’s phones on a map.",
    setupRealTimeTracking: "See your devices in real time.",
    enableLocationSharing: "Enable location sharing",
    locationSettingsInfo: "You decide who is on the map",
    locationSettingsBody: "A device that you switch off leaves the map at once.",
    thisDevice: "This device",
    chooseDevices: "Choose devices",
    selectedDevicesInfo: "Everybody who signs in to this account can see where the selected devices are.",
    modalUnsavedChangesClose: "Close without saving",
  },
  es: {
    internetLocationDescription: "Agrega [Quarvel Wireless] para ver los teléfonos de tu familia en un mapa.",
    setupRealTimeTracking: "Mira dónde están tus dispositivos, en tiempo real.",
    enableLocationSharing: "Activar ubicación compartida",
    locationSettingsInfo: "Tú decides quién está en el mapa",
    locationSettingsBody: "Un dispositivo que desactives sale del mapa de inmediato.",
    thisDevice: "Este dispositivo",
    chooseDevices: "Elige dispositivos",
    selectedDevicesInfo:
      "Quien inicie sesión en esta cuenta podrá ver dónde están los dispositivos elegidos.",
    modalUnsavedChangesClose: "Cerrar sin guardar",
  },
};

/**
 * No type ties the two languages together here, so a text added to one has to be added to the
 * other by hand.
 */
export const tovrinTexts = {
  en: {
    title: "Go further with Tovrin",
    description: "Arrival alerts, a week of location history and safe-driving reports for the whole family.",
    ctaLabel: "Get Tovrin",
  },
  es: {
    title: "Llega más lejos con Tovrin",
    description:
      "Alertas de llegada, una semana de historial e informes de manejo seguro para toda la familia.",
    ctaLabel: "Obtener Tovrin",
  },
};
