/*
 * Holds the wording of the upgrade screen in English and Spanish: the short legal line, the labels
 * and the texts about claims. Each function asks speaking for the call's language and picks from
 * pairs of texts. Prices and payment counts come from the shop's constants or the caller's cents,
 * so the wording follows when those change. Some texts are plain and others carry HTML paragraphs,
 * and a translation has to keep the kind of its partner.
 */
import { centsToDecimal } from "@quarvel/core/utils/pure";
import type { UpgradeLabels } from "@quarvel/features/upgrade/state";
import { speaking } from "../../frame/language";
import type { Call } from "../../frame/routes";
import type { DeviceModel } from "../shop/catalogue/devices";
import { INSTALLMENTS, TREVANT_CENTS, UPGRADE_AFTER } from "../shop/catalogue/items";
import { legalDocumentUrl } from "../shop/legal";

/**
 * The number of installments is filled in from the constant, but the interest rate and the tax
 * rule are fixed wording. A change in those terms has to be made in both languages.
 */
export const shortLegal = (call: Call): string =>
  speaking(call)(
    `${INSTALLMENTS} installments at 0% interest, for well-qualified customers. Tax on the full price is due today.`,
    `${INSTALLMENTS} cuotas con 0% de interés, para clientes que califiquen. El impuesto sobre el precio total se paga hoy.`,
  );

export function upgradeLabels(call: Call, category: DeviceModel["category"]): UpgradeLabels {
  const say = speaking(call);
  // Only the main heading and the protection title depend on this. Any category other than
  // "tablet" gets the phone wording for them.
  const isTablet = category === "tablet";
  // Formatted once, so both languages show the same amount with the dollar sign in front.
  const trevant = `$${centsToDecimal(TREVANT_CENTS)}`;
  return {
    upgradeHeader: isTablet
      ? say("Choose your new tablet", "Elige tu tableta nueva")
      : say("Choose your new phone", "Elige tu teléfono nuevo"),
    pricingLabel: say("/mo.", "/mes"),
    colorHeader: say("Color", "Color"),
    capacityHeader: say("Storage", "Almacenamiento"),
    paymentHeader: say("How do you want to pay?", "¿Cómo quieres pagar?"),
    payInstallment: say(`${INSTALLMENTS} installments`, `${INSTALLMENTS} cuotas`),
    payInFull: say("Pay in full today", "Pagar todo hoy"),
    trevantHeader: say("Upgrade earlier with Trevant", "Cambia antes con Trevant"),
    trevantLabel: say("Add Trevant", "Agregar Trevant"),
    trevantNoThanks: say("No thanks", "No, gracias"),
    trevantShortLegal: say(
      `For ${trevant} a month you can turn your phone in and upgrade after ${UPGRADE_AFTER.withTrevant} payments.`,
      `Por ${trevant} al mes puedes entregar tu teléfono y cambiarlo tras ${UPGRADE_AFTER.withTrevant} pagos.`,
    ),
    trevantRelativeUrl: legalDocumentUrl("trevant"),
    legalHeader: say("Offer details", "Detalles de la oferta"),
    seeDetailsLabel: say("See offer details", "Ver detalles de la oferta"),
    insurance: {
      title: isTablet
        ? say("Protect your tablet", "Protege tu tableta")
        : say("Protect your phone", "Protege tu teléfono"),
      description: say("Cancel it any month.", "Puedes cancelarla cualquier mes."),
      guardovaTab: say("Full protection", "Protección completa"),
      basicInsuranceTab: say("Basic", "Básica"),
      noThanks: say("No protection", "Sin protección"),
      pricingLabel: say("/mo.", "/mes"),
      moreInfo: say("See what’s covered", "Ver qué cubre"),
      deductiblesTitle: say("What a claim costs", "Cuánto cuesta un reclamo"),
      noThanksTitle: say("Without protection", "Sin protección"),
      noThanksInfo: say(
        "<p>You pay for repairs and for a new phone yourself. Protection can be added within 30 days of your purchase.</p>",
        "<p>Pagas tú las reparaciones y un teléfono nuevo. Puedes agregar la protección dentro de 30 días de tu compra.</p>",
      ),
    },
  };
}

/**
 * The return type is inferred, and legalInfo picks these four texts by name to put them beside
 * what a plan covers, so a key renamed here has to be renamed there. The deductible arrives in
 * cents and differs by plan; the other three texts are the same for any plan.
 */
export function claimLabels(call: Call, deductibleCents: number) {
  const say = speaking(call);
  // The caller passes whole cents, never a dollar amount: the conversion to decimals happens here.
  const deductible = `$${centsToDecimal(deductibleCents)}`;
  return {
    restored: say(
      "<p>Most claims are settled within a day, and a phone like yours arrives the next one.</p>",
      "<p>Casi todos los reclamos se resuelven en un día, y un teléfono como el tuyo llega al siguiente.</p>",
    ),
    additionalInfo: say(
      "<p>It starts on the day your phone arrives.</p>",
      "<p>Empieza el día que llega tu teléfono.</p>",
    ),
    moreInfo: say("<p>You can cancel it any month.</p>", "<p>Puedes cancelarla cualquier mes.</p>"),
    deductibles: say(
      `<p>Each claim costs <b>${deductible}</b>.</p>`,
      `<p>Cada reclamo cuesta <b>${deductible}</b>.</p>`,
    ),
  };
}
