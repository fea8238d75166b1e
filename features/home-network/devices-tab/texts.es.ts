/*
 * Holds the Spanish words of the devices tab under the same keys as the English ones. Only the
 * type of the English object is imported, so this import loads no English text at run time.
 */
import type { en } from "./texts.en";

/**
 * The annotation makes the type check refuse a key that is absent here or unknown in English. It
 * compares keys, not wording: a placeholder such as {{count}} has to be kept by hand, spelled as
 * in English.
 */
export const es: typeof en = {
  devicesTab: {
    tabs: { "Wi-Fi & Ethernet": "Wi-Fi y Ethernet", Cellular: "Celular", Profiles: "Perfiles" },
    guest: {
      header: "Inicia sesión para ver tus dispositivos",
      description: "Puedes hacerlo desde la pantalla de inicio",
      goToHome: "Ir a Inicio",
    },
    notLoaded: "No pudimos cargar tus dispositivos",
    noneConnected: "No hay dispositivos conectados ahora",
    allDevices: "Ver los {{count}} dispositivos",
    previouslyConnected: "Conectados antes",
    nonePrevious: {
      title: "No hay dispositivos anteriores",
      text: "Los que salen de tu red se quedan aquí 30 días.",
    },
    noDevices: { title: "Aún no hay dispositivos", text: "Aparecerán aquí cuando se unan a tu red." },
    noLines: "No encontramos ninguna línea",
    status: { Paused: "En pausa", Blocked: "Bloqueado", ScheduledPause: "Descanso", Suspended: "Suspendido" },
    profiles: {
      heading: "Tus perfiles",
      add: "Crear un perfil",
      empty: {
        title: "Aún no hay perfiles",
        text: "Agrupa los dispositivos de una persona para pausarlos juntos y fijar descansos.",
      },
      offline: {
        title: "Tu puerta de enlace está sin conexión",
        text: "Podrás crear perfiles cuando vuelva a estar en línea.",
      },
    },
    myDevices: {
      updated: "Actualizado a {{time}}",
      release: "Suelta para actualizar",
      refresh: "Actualizar",
      notRefreshed: "No pudimos actualizar tus dispositivos",
      vpn: "VPN",
      recentlyJoined: "Se unió hace poco",
    },
  },
};
