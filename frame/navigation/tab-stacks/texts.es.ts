import type { en } from "./texts.en";

export const es: typeof en = {
  tabs: {
    Home: "Inicio",
    Services: "Servicios",
    ServicesLander: "Servicios",
    Devices: "Dispositivos",
    ActivityLanderPage: "Actividad",
    Controls: "Controles",
    ShopMakeover: "Tienda",
    Shop: "Tienda",
    More: "Más",
    Chat: "Chat",
  },
  notInAppYet: {
    title: "Aún no está en la aplicación",
    advice: "Mientras tanto, puedes hacerlo en nuestro sitio web.",
    openWebsite: "Abrir el sitio web",
  },
};
