/*
 * Spanish texts of the product pages, under the same keys as the English ones. The English object
 * is imported as a type only, so it serves the compiler and isn't loaded from here.
 */
import type { en } from "./texts.en";

/**
 * The type makes a forgotten key a compile error. It sees only strings, though: a {street} lost or
 * misspelt in titleOf or servedAt would pass unnoticed.
 */
export const es: typeof en = {
  wbbProduct: {
    letsGo: "Continuar",
    terms: "Términos de Velora",
    fullTerms: "Ver todos los términos",
    contactSupport: "Contactar a soporte",
    gotIt: "Entendido",
    readFirst: "Lee primero la hoja informativa y los términos.",
    showMe: "Ver",
    loading: "Cargando tu oferta",
  },
  wbbProductDetailsPage: {
    checkBackLater: {
      title: "Vuelve más tarde",
      contentMessage: "Ahora no hay ofertas para tu dirección.",
    },
  },
  rewardLegalModal: {
    termsConditions: "Términos y condiciones",
    longLegal: "Hay condiciones. Lee los términos de la oferta o pregúntanos antes de pedir.",
  },
  wbbNoServiceAddress: {
    title: "Aún no tenemos tu dirección",
    description: "Velora depende de la dirección y tu cuenta no tiene ninguna.",
    ok: "OK",
  },
  wbbChangeAddress: {
    title: "Velora aún no llega ahí",
    titleOf: "Velora aún no llega a {street}",
    advice: "También puedes probar otra dirección.",
    servedAt: "Ya tienes Velora en {street}",
    adviceWhereServed: "Para tenerlo también en otra dirección, consulta si lo ofrecemos ahí.",
    failed: "No pudimos consultar esa dirección. Inténtalo de nuevo.",
    check: "Consultar dirección",
  },
};
