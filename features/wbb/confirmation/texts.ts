import { registerTexts } from "@quarvel/core/i18n";

export const text = registerTexts({
  en: {
    wbbConfirmation: {
      header: "Thank you for your order",
      number: "Order number",
      placed: "Placed",
      arrives: "Arrives",
      delivery: "Delivery address",
      payment: "Payment method",
      done: "Done",
    },
  },
  es: {
    wbbConfirmation: {
      header: "Gracias por tu pedido",
      number: "Número de pedido",
      placed: "Fecha del pedido",
      arrives: "Llega",
      delivery: "Dirección de entrega",
      payment: "Forma de pago",
      done: "Listo",
    },
  },
});
