/*
 * Holds the words of the outage screens in English and Spanish and registers both tables together.
 * That gives `text`, which callers use with a dotted key, as in `text("outage.tryAgain")`. The
 * English table sets the shape and the Spanish one is checked against it, so their keys can't
 * drift apart.
 */
import { registerTexts } from "@quarvel/core/i18n";

/**
 * Without `as const` the values are typed as plain `string`, which lets `es` take this type with
 * other words. A key added here has to be added there too, or the file doesn't compile.
 */
const en = {
  outage: {
    title: "Outage details",
    notLoaded: "We couldn't load the outage",
    noDetails: "There are no available details",
    tryAgain: "Try again",
    tryLater: "Hmm... Something went wrong on our end. Try again a little later. ",
    close: "Close",
    showMap: "Show the map",
    showDetails: "Show the details",
    over: {
      title: "No outage in your area",
      description: "If you're still offline, restart your gateway.",
    },
    inArea: {
      title: "There's an outage in your area",
      description: "We're working to get you back online.",
    },
    backup: {
      title: "Stay online with backup",
      description: "Your phone can keep your home Wi-Fi working.",
      linkDetails: { label: "See backup" },
    },
    hotspot: {
      title: "Use your phone's hotspot",
      description: "Get a laptop or tablet online right now.",
      linkDetails: { label: "How to turn it on" },
    },
    findHotspot: "On your phone, open Settings and look for Personal Hotspot, or Hotspot and tethering.",
  },
};

/**
 * The annotation turns a missing or misspelt key into a compile error. It can't notice a text that
 * was left in English.
 */
const es: typeof en = {
  outage: {
    title: "Detalles de la interrupción",
    notLoaded: "No pudimos cargar la interrupción",
    noDetails: "No hay detalles disponibles",
    tryAgain: "Intentar de nuevo",
    tryLater: "Mmm... Algo salió mal de nuestro lado. Inténtalo un poco más tarde. ",
    close: "Cerrar",
    showMap: "Ver el mapa",
    showDetails: "Ver los detalles",
    over: {
      title: "No hay interrupciones en tu zona",
      description: "Si sigues sin conexión, reinicia tu puerta de enlace.",
    },
    inArea: {
      title: "Hay una interrupción en tu zona",
      description: "Estamos trabajando para restablecer tu servicio.",
    },
    backup: {
      title: "Sigue en línea con el respaldo",
      description: "Tu teléfono puede mantener tu Wi-Fi funcionando.",
      linkDetails: { label: "Ver el respaldo" },
    },
    hotspot: {
      title: "Usa el hotspot de tu teléfono",
      description: "Conecta una laptop o tableta ahora mismo.",
      linkDetails: { label: "Cómo activarlo" },
    },
    findHotspot: "En tu teléfono, abre Configuración y busca Compartir Internet, o Zona Wi-Fi.",
  },
};

/**
 * Nesting becomes dots in the key: `outage.noDetails` stands for "There are no available details"
 * in `en`.
 */
export const text = registerTexts({ en, es });
