import type { en } from "./texts.en";

export const es: typeof en = {
  headerTitles: {
    WelcomeMessage: "Te damos la bienvenida",
    BillBreakdown: "Desglose de la factura",
  },
  billAndPayment: {
    headerCancelBtnLabel: "Cancelar",
  },
  billAndPaymentZidaruduLabels: {
    managePaymentMethods: "Métodos de pago",
    selectPaymentMethod: "Elige un método de pago",
  },
  appHeader: {
    close: "Cerrar",
  },
};
