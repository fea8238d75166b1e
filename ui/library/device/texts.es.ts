/*
 * Supplies the Spanish status labels; the type of `en` makes a missing key a compile error.
 */
import type { en } from "./texts.en";

export const es: typeof en = {
  deviceStatus: {
    upgradeReady: "Listo para renovar",
    turnInReady: "Listo para entregar",
    suspended: "Suspendido",
    offerAvailable: "Oferta disponible",
    pendingActivation: "Activación pendiente",
  },
};
