/*
 * Holds the Spanish header texts; typeof en demands every English key.
 */
import type { en } from "./texts.en";

export const es: typeof en = {
  headerTitles: {
    WelcomeMessage: "Hola",
  },
  billAndPayment: {
    headerCancelBtnLabel: "Cancelar",
  },
  appHeader: {
    close: "Cerrar",
  },
};
