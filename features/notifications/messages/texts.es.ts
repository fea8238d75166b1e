/*
 * Holds the Spanish texts for the same keys as the English ones. `typeof en` makes a missing or
 * misspelt key a type error, while the values are plain strings and may say anything. The compiler
 * therefore doesn't notice a changed mark: [[NUM_OF_MESSAGES]] and [[NUM_OF_UNREAD]] must stay
 * spelt as in English, not translated. The import is for the type alone, so the English texts
 * aren't loaded through this module.
 */
import type { en } from "./texts.en";

export const es: typeof en = {
  messageCenter: {
    bell: "Mensajes",
    bellWithUnread: "Mensajes, algunos sin leer",
    loading: "Cargando mensajes",
    refresh: "Actualizar mensajes",
    unread: "Sin leer",
    noTitleEmail: "Correo de Quarvel",
    kinds: { push: "Notificación", sms: "Mensaje de texto", email: "Correo" },
    channels: { push: "Notificación", sms: "Texto", email: "Correo" },
    sections: {
      today: "Hoy",
      yesterday: "Ayer",
      thisWeek: "Últimos 7 días",
      thisMonth: "Últimos 30 días",
      older: "Anteriores",
    },
    filters: {
      allSingleButton: "Todos, 1 mensaje",
      allManyButton: "Todos, [[NUM_OF_MESSAGES]] mensajes",
      unreadSingleButton: "Sin leer, 1 mensaje",
      unreadManyButton: "Sin leer, [[NUM_OF_UNREAD]] mensajes",
    },
    errorScreen: {
      soft: {
        title: "No se pudo cargar",
        action: "Espera un momento y vuelve a intentarlo.",
        cta: "Intentar de nuevo",
      },
      hard: {
        title: "No podemos mostrar tus mensajes",
        action: "No se perdió nada. Revisa tu conexión o vuelve un poco más tarde.",
      },
    },
    gone: { title: "Este mensaje no está disponible", action: "Regresa para ver tus otros mensajes." },
    toast: {
      reload: "No pudimos actualizar tus mensajes.",
      change: "No pudimos actualizar ese mensaje.",
      maybeChanged: "Aún no sabemos si se actualizó ese mensaje.",
      softErrorText: "Vuelve a intentarlo.",
      hardErrorText: "Vuelve más tarde.",
    },
  },
};
