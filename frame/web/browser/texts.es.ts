/*
 * Gives the browser's texts in Spanish. They are typed by the English ones, so a key that is added
 * or renamed there fails the type check until it is here, too.
 */
import type { en } from "./texts.en";

export const es: typeof en = {
  inAppBrowser: {
    closeButtonText: "Cerrar",
    title: "Quarvel",
    loading: "Cargando la página",
    failedTitle: "No se pudo abrir esta página",
    failedText: "Revisa tu conexión e inténtalo de nuevo.",
    retry: "Intentar de nuevo",
    chat: "Chat",
    newMessage: "mensaje nuevo",
    back: "Atrás",
    forward: "Adelante",
    foreignPage: "Esta página es de otro sitio",
    downloading: "Descargando",
    otherApp: { title: "Esta página quiere abrir otra aplicación", open: "Abrir", cancel: "Cancelar" },
  },
};
