import type { AutoPayDiscount, TenderTypePromotion } from "@quarvel/features/payments/model";
import type { Language } from "../../frame/language";

export const DISCOUNT: Record<Language, AutoPayDiscount> = {
  en: {
    title: "Save $5 a month with AutoPay",
    description: "The discount starts within two bills.",
    message: "Debit cards and bank accounts earn the AutoPay discount.",
  },
  es: {
    title: "Ahorra $5 al mes con AutoPay",
    description: "El descuento comienza en un plazo de dos facturas.",
    message: "El descuento se aplica a cuentas bancarias y tarjetas de débito.",
  },
};

const url = "/acctmgmt/billing/mybillingcenter";

export const PROMOTION: Record<Language, Omit<TenderTypePromotion, "serviceType">> = {
  en: {
    banner: "Save $5 more from your bank",
    header: "Save $10 a month",
    description: "Use a checking or savings account for AutoPay, and your discount doubles.",
    subDescription: "It stays for as long as AutoPay and paperless billing are on.",
    confirmationMessages: ["No card that expires", "No late fees", "Turn it off at any time"],
    footer: { description: "Still getting a paper bill?", cta: { title: "Go paperless", url } },
  },
  es: {
    banner: "Paga desde tu banco y ahorra $5 más",
    header: "Ahorra $10 al mes",
    description: "Usa una cuenta de cheques o de ahorros para AutoPay y tu descuento se duplica.",
    subDescription: "Se mantiene mientras tengas AutoPay y la factura electrónica.",
    confirmationMessages: ["Sin tarjetas que vencen", "Sin cargos por atraso", "Desactívalo cuando quieras"],
    footer: { description: "¿Aún recibes la factura impresa?", cta: { title: "Elige la electrónica", url } },
  },
};

export const PAST_DUE: Record<Language, { title: string; text: string; action: string }> = {
  en: {
    title: "You have a past-due balance",
    text: "AutoPay only pays future bills.",
    action: "Make a payment",
  },
  es: {
    title: "Tienes un saldo vencido",
    text: "AutoPay solo paga las próximas facturas.",
    action: "Hacer un pago",
  },
};
