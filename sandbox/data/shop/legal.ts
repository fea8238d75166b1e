/*
 * Answers for the shop's small print: a key of TEXTS picks a text in both languages, and
 * legalDocument wraps the one in the caller's language in the nested shape of the feed. The two
 * URL helpers build addresses under SHOP_LEGAL_PATH, and the document names its own address as the
 * path of its modal.
 */
import type { LegalDocument } from "@quarvel/features/shop/pages";
import { type Localized, speaking } from "../../frame/language";
import type { GuestCall } from "../../frame/routes";
import { UPGRADE_AFTER } from "./catalogue/items";

export const SHOP_LEGAL_PATH = "/content/shop/legal";

/**
 * Checked with satisfies instead of a type annotation, so the exact keys stay known and
 * legalContainerUrl accepts no others.
 */
const TEXTS = {
  "device-launch": {
    en: "<p>Monthly price with a 36-month installment plan at 0% interest, for well-qualified customers. Tax on the full price is due at purchase.</p>",
    es: "<p>Precio mensual a 36 cuotas con 0% de interés, para clientes que califiquen. El impuesto sobre el precio total se paga al comprar.</p>",
  },
  "internet-offer": {
    en: "<p>Price with AutoPay and paperless billing, taxes included. No annual contract.</p><p>Speeds are measured at the gateway and may be lower over Wi-Fi.</p>",
    es: "<p>Precio con AutoPay y factura electrónica, impuestos incluidos. Sin contrato anual.</p><p>La velocidad se mide en la puerta de enlace y puede ser menor por Wi-Fi.</p>",
  },
  trevant: {
    en: `<p>With Trevant you upgrade after ${UPGRADE_AFTER.withTrevant} payments. Turn your phone in, and you owe nothing more for it.</p><ul><li>$6 a month on top of your installment</li><li>The phone has to turn on and its screen must be whole</li><li>You can end Trevant on any bill</li></ul>`,
    es: `<p>Con Trevant cambias de teléfono tras ${UPGRADE_AFTER.withTrevant} pagos. Al entregarlo ya no debes nada por él.</p><ul><li>$6 al mes además de tu cuota</li><li>El teléfono debe encender y tener la pantalla entera</li><li>Puedes terminar Trevant en cualquier factura</li></ul>`,
  },
} satisfies Record<string, Localized>;

export const legalContainerUrl = (key: keyof typeof TEXTS) => `${SHOP_LEGAL_PATH}/${key}/container.json`;

/**
 * Takes any string, because legalDocument passes on the key that it was asked for.
 */
export const legalDocumentUrl = (key: string) => `${SHOP_LEGAL_PATH}/${key}.json`;

export function legalDocument(call: GuestCall, key: string): LegalDocument | undefined {
  // Searches the entries instead of indexing, so an inherited name such as "constructor" finds
  // nothing. The empty array lets an unknown key end in undefined.
  const [, text] = Object.entries(TEXTS).find(([name]) => name === key) ?? [];
  if (!text) return undefined;
  const master = {
    legalLongPath: [{ master: { legalText: text[call.language] } }],
    legalModalPath: [legalDocumentUrl(key)],
    legalShortPath: {
      master: { shortLegalLinkLabel: speaking(call)("Price details", "Detalles del precio") },
    },
  };
  return { "brenlow-cms-feed": { [key]: { master } } };
}
