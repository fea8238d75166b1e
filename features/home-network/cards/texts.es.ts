/*
 * Holds the Spanish texts of the cards. Typing them as `typeof en` makes a missing or extra key a
 * type error, but a slot such as {time} is plain text to the compiler and must be copied by hand.
 */
import type { en } from "./texts.en";

export const es: typeof en = {
  homeNetworkCards: {
    chooseHome: "Elige un hogar",
    account: "Cuenta",
    close: "Cerrar",
    back: "Atrás",
    edit: "Editar",
    recentlyJoined: "Se unió hace poco",
    lastConnected: "Última conexión: {time}",
    downtime: "Tiempo de descanso",
    suspended: "Suspendido",
    details: {
      title: "Detalles de la red",
      channel: "Canal de Wi-Fi",
      network: "Red",
      lastConnected: "Última conexión",
      model: "Modelo",
      serialNumber: "Número de serie",
    },
    unlimited: "Ilimitado",
    trendUp: "Sube un {percent}%",
    trendDown: "Baja un {percent}%",
  },
};
