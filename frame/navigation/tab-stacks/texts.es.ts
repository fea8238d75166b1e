/*
 * The Spanish words, under the same keys as the English ones.
 */
import type { en } from "./texts.en";

/**
 * Typed by the English object, so a missing or surplus key does not compile.
 */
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
  chatTab: { open: "Chat, abierto", unread: "Chat, mensaje nuevo" },
};
