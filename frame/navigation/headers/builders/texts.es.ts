import type { en } from "./texts.en";

export const es: typeof en = {
  headerTitles: {
    WelcomeMessage: "Te damos la bienvenida",
    BillBreakdown: "Desglose de la factura",
  },
  billAndPayment: {
    headerCancelBtnLabel: "Cancelar",
  },
  appHeader: {
    close: "Cerrar",
  },
};
