/*
 * Spanish wording for the bill history, typed by the English texts, so that a key missing here
 * fails to compile.
 */
import type { en } from "./texts.en";

/**
 * The names in [[month]] and [[amount]] must stay untranslated: the graph passes its values under
 * month and amount, and a [[mes]] would get none.
 */
export const es: typeof en = {
  billHistory: {
    pageTitle: "Historial de facturas",
    currentBill: "Tu factura de [[month]] es de [[amount]]",
    more: "[[amount]] más que el mes anterior",
    less: "[[amount]] menos que el mes anterior",
    newCharge: "Nuevo",
    billTotal: "Total de la factura",
    breakdown: "Desglose de la factura",
    seeBreakdown: "Ver desglose de la factura",
    viewBills: "Ver facturas",
    paymentHistory: "Historial de pagos",
    billingSupport: "Ayuda con la facturación",
    notLoaded: "No pudimos cargar tus facturas",
    emptyTitle: "Aún no hay facturas",
    emptyText: "Tus facturas aparecerán aquí cuando la primera esté lista.",
    timeoutTitle: "Esto está tardando demasiado",
    timeoutText: "Nuestro sistema de facturación está ocupado. Inténtalo en un momento.",
    errorTitle: "No pudimos cargar los cargos de esta factura",
    errorText: "Inténtalo de nuevo o consulta la factura en la web.",
    tryAgain: "Intentar de nuevo",
  },
};
