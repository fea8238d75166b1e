import type { en } from "./texts.en";

export const es: typeof en = {
  eula: { headerText: "Acuerdo de licencia", acceptButton: "Aceptar y continuar", closeButton: "Cerrar" },
  whatsNew: {
    title: "Un myQuarvel más simple",
    message: "Compra, paga y administra tus dispositivos desde una página de inicio tranquila.",
    getStarted: "Comenzar",
  },
  spanishWarning: {
    title: "Algunas páginas están en inglés",
    message: "La aplicación habla tu idioma. Unas pocas páginas de nuestro sitio web todavía no.",
    continue: "Continuar",
  },
  locationPage: {
    title: "Encuentra tiendas y cobertura cerca de ti",
    message:
      "Comparte tu ubicación para ver las tiendas más cercanas y la red a tu alrededor. Puedes cambiarlo en cualquier momento.",
    share: "Compartir ubicación",
    notNow: "Ahora no",
  },
  notificationsPage: {
    title: "Entérate a tiempo",
    message: "Te avisaremos de facturas, interrupciones y pedidos. Tú eliges qué recibir.",
    allow: "Activar notificaciones",
    notNow: "Ahora no",
  },
};
