/*
 * Holds the Spanish words of the services screens under the same keys as the English ones.
 */
import type { en } from "./texts.en";

/**
 * Typed as the English object, so a missing, misspelt or extra key fails type checking instead of
 * leaving a gap on screen.
 */
export const es: typeof en = {
  services: {
    title: "Servicios",
    notLoaded: "No podemos cargar tus servicios en este momento",
    signInFirst: "Inicia sesión para ver tus servicios",
    connectedCar: "Auto conectado",
    callToReactivate: "Llamar para reactivar",
  },
  addALine: { buyNewDevice: "Comprar un equipo nuevo", bringOwnDevice: "Traer tu propio equipo" },
  internetService: {
    restartingBadge: "Reiniciando",
    restarting: "Tu puerta de enlace se está reiniciando. Volverás a conectarte en unos minutos.",
  },
  servicesTabEmptyPage: {
    title: "Aún no hay servicios",
    subtitle: "Tus líneas y tu internet aparecerán aquí en cuanto estén activos.",
  },
};
