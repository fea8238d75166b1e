import type { en } from "./texts.en";

export const es: typeof en = {
  headerTitles: {
    WelcomeMessage: "Te damos la bienvenida",
  },
  billAndPayment: {
    headerCancelBtnLabel: "Cancelar",
  },
  appHeader: {
    close: "Cerrar",
  },
};
