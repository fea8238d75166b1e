import type { en } from "./texts.en";

export const es: typeof en = {
  paymentParts: {
    terms: "Términos y condiciones",
    gotIt: "Entendido",
    securityCode: "Código de seguridad",
    codeOnBack: "La mayoría de las tarjetas tiene 3 dígitos al dorso.",
    codeOnFront: "American Express tiene 4 dígitos al frente.",
    details: "Detalles del pago",
    needHelp: "¿Necesitas ayuda con este pago?",
    contactUs: "Contáctanos",
    open: {
      title: "No recibimos respuesta",
      text: "Aún no sabemos si funcionó. Revísalo antes de intentarlo de nuevo.",
    },
    offline: {
      title: "No tienes conexión",
      text: "No se envió nada. Conéctate a internet e inténtalo de nuevo.",
    },
  },
};
