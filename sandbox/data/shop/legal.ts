import type { LegalDocument } from "@quarvel/features/shop/pages";
import { type Localized, speaking } from "../../frame/language";
import type { GuestCall } from "../../frame/routes";

export const SHOP_LEGAL_PATH = "/content/shop/legal";

const TEXTS = {
  "device-launch": {
    en: "<p>Monthly price with a 36-month installment plan at 0% interest, for well-qualified customers. Tax on the full price is due at purchase.</p>",
    es: "<p>Precio mensual a 36 cuotas con 0% de interés, para clientes que califiquen. El impuesto sobre el precio total se paga al comprar.</p>",
  },
  "internet-offer": {
    en: "<p>Price with AutoPay and paperless billing, plus taxes. No annual contract.</p><p>Speeds are measured at the gateway and may be lower over Wi-Fi.</p>",
    es: "<p>Precio con AutoPay y factura electrónica, más impuestos. Sin contrato anual.</p><p>La velocidad se mide en la puerta de enlace y puede ser menor por Wi-Fi.</p>",
  },
} satisfies Record<string, Localized>;

export const legalContainerUrl = (key: keyof typeof TEXTS) => `${SHOP_LEGAL_PATH}/${key}/container.json`;

export function legalDocument(call: GuestCall, key: string): LegalDocument | undefined {
  const [, text] = Object.entries(TEXTS).find(([name]) => name === key) ?? [];
  if (!text) return undefined;
  const master = {
    legalLongPath: [{ master: { legalText: text[call.language] } }],
    legalModalPath: [`${SHOP_LEGAL_PATH}/${key}.json`],
    legalShortPath: {
      master: { shortLegalLinkLabel: speaking(call)("Price details", "Detalles del precio") },
    },
  };
  return { "brenlow-cms-feed": { [key]: { master } } };
}
