/*
 * Registers the labels of the shop pages in English and Spanish and exports the function that
 * looks them up by a dotted key, such as "shopPages.findStore".
 */
import { registerTexts } from "@quarvel/core/i18n";

/**
 * Both languages hold the same keys, so a key added to one belongs in the other too. The
 * `{{price}}` placeholder has to keep its exact name in each translation, since the caller fills
 * it by that name; only the words around it may change.
 */
export const text = registerTexts({
  en: {
    shopPages: {
      empty: "There are no offers here right now. Please look in again soon.",
      close: "Close",
      hideOffer: "Hide this offer",
      goToCart: "Go to cart",
      picture: "image",
      detailsFailed: "We couldn't load the details.",
      retry: "Try again",
      perMonth: "{{price}}/mo.",
      wireless: "Wireless",
      internet: "Internet",
      findStore: "Find a store",
      checkAvailability: "Check availability",
      call: "Call us",
      enterAddress: "Enter an address",
      seeDetails: "See details",
    },
  },
  es: {
    shopPages: {
      empty: "Por ahora no hay ofertas aquí. Vuelve pronto.",
      close: "Cerrar",
      hideOffer: "Ocultar esta oferta",
      goToCart: "Ir al carrito",
      picture: "imagen",
      detailsFailed: "No pudimos cargar los detalles.",
      retry: "Intentar de nuevo",
      perMonth: "{{price}}/mes",
      wireless: "Móvil",
      internet: "Internet",
      findStore: "Encuentra una tienda",
      checkAvailability: "Ver disponibilidad",
      call: "Llámanos",
      enterAddress: "Escribir una dirección",
      seeDetails: "Ver detalles",
    },
  },
});
