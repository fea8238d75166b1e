import { registerTexts } from "@quarvel/core/i18n";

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
    findHotspot: "On your phone, open Settings and look for Personal Hotspot, or Hotspot and tethering.",
  },
};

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
    findHotspot: "En tu teléfono, abre Ajustes y busca Compartir internet, o Zona Wi-Fi.",
  },
};

export const text = registerTexts({ en, es });
