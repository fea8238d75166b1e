/*
 * The Spanish texts of the notification settings. The type `typeof en` makes a missing or an extra
 * key an error, while each value may be any string. The English file is imported as a type alone,
 * so loading this one does not load that one.
 */
import type { en } from "./texts.en";

export const es: typeof en = {
  notificationSettings: {
    account: "Cuenta",
    accountHeader: "Cuenta: {accountId} {accountType}",
    wireless: "Móvil",
    internet: "Internet",
    push: "Notificaciones push",
    emailAndSMS: "Configuración de correo y mensajes de texto",
    loading: "Cargando tu configuración de notificaciones",
    notLoaded: "No podemos cargar tu configuración de notificaciones en este momento",
    off: "Este teléfono no deja que myQuarvel te notifique.",
    turnOn: "Activar notificaciones",
    empty: {
      title: "Aún no hay nada que elegir",
      text: "Cuando comience tu servicio, aquí podrás elegir qué te notificamos.",
    },
    refused: {
      title: "Mmm... Algo salió mal",
      text: "No pudimos actualizar tu preferencia. Inténtalo de nuevo en unos momentos.",
      notKnown: "Aún no sabemos si se actualizó tu preferencia. Míralo de nuevo en unos momentos.",
    },
  },
};
