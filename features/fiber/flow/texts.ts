/*
 * Registers the fiber flow's texts in English and Spanish and exports the result as `text`. Both
 * languages have the same groups and keys: a title for the header in each group, and in
 * `fiberOffer` also the words of the address form and its failure.
 */
import { registerTexts } from "@quarvel/core/i18n";

/**
 * A key added to `en` needs its counterpart in `es`, in the same group. Texts may be equal in
 * both, as "Extras" is.
 */
export const text = registerTexts({
  en: {
    fiberOffer: {
      headerTitle: "Fiber at home",
      title: "Where do you need internet?",
      advice: "Plans and speeds depend on your address.",
      check: "Check address",
      failed: "We couldn't check that address. Please try again.",
      plansOnSite: "See plans on our site",
      legal: "We use your address to find your offers, and for your order.",
    },
    fiberPdp: { headerTitle: "Home internet" },
    fiberAddons: { headerTitle: "Extras" },
    fiberCart: { headerTitle: "Your cart" },
    fiberCheckout: { headerTitle: "Checkout" },
    fiberIncludedServices: { headerTitle: "What's included" },
  },
  es: {
    fiberOffer: {
      headerTitle: "Fibra en casa",
      title: "¿Dónde necesitas internet?",
      advice: "Los planes y las velocidades dependen de tu dirección.",
      check: "Consultar dirección",
      failed: "No pudimos consultar esa dirección. Inténtalo de nuevo.",
      plansOnSite: "Ver los planes en nuestro sitio",
      legal: "Usamos tu dirección para buscar tus ofertas y para tu pedido.",
    },
    fiberPdp: { headerTitle: "Internet en casa" },
    fiberAddons: { headerTitle: "Extras" },
    fiberCart: { headerTitle: "Tu carrito" },
    fiberCheckout: { headerTitle: "Pago" },
    fiberIncludedServices: { headerTitle: "Qué incluye" },
  },
});
