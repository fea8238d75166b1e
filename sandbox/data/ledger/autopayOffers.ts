/*
 * Holds the texts that offer AutoPay in English and Spanish: the discount, the promotion of paying
 * from a bank and the notice about a past-due balance. The discount is put together per call
 * because its title carries an amount, while the other two are fixed tables looked up by language.
 */
import type { AutoPayDiscount, TenderTypePromotion } from "@quarvel/features/payments/model";
import { type Language, speaking } from "../../frame/language";

/** What the next bills give once AutoPay is on. */
export function discountOf({ language }: { language: Language }, cents: number): AutoPayDiscount {
  const say = speaking({ language });
  // 1_000 cents reads $10 and 3_000 reads $30. The ledger test compares the English title word for
  // word, so a new format or wording has to be changed there too.
  const amount = `$${cents / 100}`;
  return {
    title: say(`Save ${amount} a month with AutoPay`, `Ahorra ${amount} al mes con AutoPay`),
    description: say("The discount starts within two bills.", "El descuento empieza en una o dos facturas."),
    message: say(
      "Any card or bank account earns the AutoPay discount.",
      "El descuento por AutoPay vale con cualquier tarjeta o cuenta bancaria.",
    ),
  };
}

const url = "/acctmgmt/billing/mybillingcenter";

/**
 * The type leaves out serviceType, so code that needs a whole TenderTypePromotion has to add it.
 */
export const PROMOTION: Record<Language, Omit<TenderTypePromotion, "serviceType">> = {
  en: {
    banner: "Set it up once, from your bank",
    header: "AutoPay from your bank",
    description: "With a checking or savings account there is no card to renew.",
    subDescription: "Your AutoPay discount is the same with a card.",
    confirmationMessages: ["No card that expires", "No late fees", "Turn it off at any time"],
    footer: { description: "Still getting a paper bill?", cta: { title: "Go paperless", url } },
  },
  es: {
    banner: "Configúralo una vez, desde tu banco",
    header: "AutoPay desde tu banco",
    description: "Con una cuenta de cheques o de ahorros no hay tarjeta que renovar.",
    subDescription: "Tu descuento por AutoPay es el mismo con una tarjeta.",
    confirmationMessages: ["Sin tarjetas que vencen", "Sin cargos por atraso", "Desactívalo cuando quieras"],
    footer: { description: "¿Aún recibes la factura impresa?", cta: { title: "Elige la electrónica", url } },
  },
};

/**
 * The text agrees with the ledger, where an automatic payment takes balanceCents less
 * pastDueCents: of 16_000 owed with 8_000 late it pays 8_000.
 */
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
