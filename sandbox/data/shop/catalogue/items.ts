import { NO_THANKS_OPTION } from "@quarvel/features/buying/names";
import type { Localized } from "../../../frame/language";
import { dollars } from "../../bills/words";
import { SHOP_PICTURES_PATH, type shopPictures } from "../pictures";
import { type Accessory, type Sim, sims } from "./accessories";
import { capacityName, DEVICE_PICTURES_PATH, type Device, type Payment } from "./devices";
import { type InternetExtra, type InternetPlan, isIncluded } from "./internet";
import type { Offer } from "./plans";

export type ItemKind =
  | "device"
  | "sim"
  | "plan"
  | "protection"
  | "addOn"
  | "accessory"
  | "internet"
  | "internetExtra"
  | "tradeIn"
  | "numberCredit";

/** Something that can be bought, with what it costs on the day of the order and then each month. */
export interface Item {
  kind: ItemKind;
  /** Of a device its SKU, else the catalogue's id. */
  id: string;
  name: Localized;
  /** "Harbor, 256 GB" */
  detail?: Localized;
  /** Below the site's address. */
  picture?: string;
  nowCents: number;
  /** Below zero for a credit. */
  monthlyCents: number;
  /** How many months it is paid for; without it until it is canceled. */
  months?: number;
  /** The device may be handed back and upgraded early, for a monthly fee that is part of its price. */
  hasTrevant?: boolean;
  /** Of a SIM the customer's own phone that it is for, with the SKU of one like it. */
  ownPhone?: { sku: string; imei: string };
  /** It costs nothing and takes nothing off: something that ends, or a phone that brings no credit. */
  isUnpriced?: boolean;
  /** The name of the phone that is handed in, where the order tells it. */
  tradedPhone?: string;
}

export const INSTALLMENTS = 36;
/** Each month, on top of the installment. */
export const TREVANT_CENTS = 600;
/** An early upgrade is open after so many payments. */
export const UPGRADE_AFTER = { withTrevant: 9, without: 24 };

const SENT: ItemKind[] = ["device", "internet", "sim", "accessory"];

/** What somebody has to bring. An eSIM is loaded, and a service needs nothing. */
export const isSent = ({ kind, id }: Item): boolean => SENT.includes(kind) && id !== sims.esim.id;

const same = (name: string): Localized => ({ en: name, es: name });
const pictureOf = (name: keyof typeof shopPictures) => `${SHOP_PICTURES_PATH}/${name}.svg`;

/** A price that doesn't divide evenly is rounded, as bills know no half cents. */
export const installmentOf = ({ priceCents }: Pick<Device, "priceCents">) =>
  Math.round(priceCents / INSTALLMENTS);

const usualPaymentOf = ({ payments }: Device): Payment => (payments.includes("monthly") ? "monthly" : "once");

export function deviceItem(device: Device, payment = usualPaymentOf(device)): Item {
  const { sku, name, color, storageGb, priceCents, pictureCount } = device;
  const isMonthly = payment !== "once";
  return {
    kind: "device",
    id: sku,
    name: same(name),
    detail: same(`${color.name}, ${capacityName(storageGb)}`),
    picture: pictureCount ? `${DEVICE_PICTURES_PATH}/${sku}.svg` : undefined,
    nowCents: isMonthly ? 0 : priceCents,
    monthlyCents: isMonthly ? installmentOf(device) + (payment === "trevant" ? TREVANT_CENTS : 0) : 0,
    months: isMonthly ? INSTALLMENTS : undefined,
    hasTrevant: payment === "trevant",
  };
}

/** What a line pays for each month: its plan, protection or an add-on. */
export const serviceItem = (
  kind: Extract<ItemKind, "plan" | "protection" | "addOn">,
  { id, name, monthlyCents }: Offer,
): Item => ({ kind, id, name, nowCents: 0, monthlyCents });

/** An upgrade whose customer declines the protection that the line has. */
export const endOfProtection = ({ name }: Offer): Item => ({
  kind: "protection",
  id: NO_THANKS_OPTION,
  name: { en: `${name.en} ends`, es: `Termina tu ${name.es}` },
  nowCents: 0,
  monthlyCents: 0,
  isUnpriced: true,
});

export const accessoryItem = ({ id, name, cents, picture }: Accessory): Item => ({
  kind: "accessory",
  id,
  name,
  picture: pictureOf(picture),
  nowCents: cents,
  monthlyCents: 0,
});

export const simItem = ({ id, name, cents }: Sim, phone?: Device, imei = ""): Item => ({
  kind: "sim",
  detail: phone && { en: `For your ${phone.name}`, es: `Para tu ${phone.name}` },
  ownPhone: phone && { sku: phone.sku, imei },
  id,
  name,
  picture: pictureOf("sim"),
  nowCents: cents,
  monthlyCents: 0,
});

export const internetItem = ({ id, name, monthlyCents }: InternetPlan): Item => ({
  kind: "internet",
  id,
  name: same(name),
  picture: pictureOf("gateway"),
  nowCents: 0,
  monthlyCents,
});

/** `bought` are the plan and the extras that it is bought with. */
export const internetExtraItem = (extra: InternetExtra, ...bought: string[]): Item => ({
  kind: "internetExtra",
  id: extra.id,
  name: extra.name,
  nowCents: 0,
  monthlyCents: isIncluded(extra, bought) ? 0 : extra.monthlyCents,
});

/** A phone that is handed in for a credit on the bills or for a reward card, or whose worth isn't known yet. */
export const tradeInItem = (
  id: string,
  phone: string | undefined,
  creditCents: number,
  cardCents = 0,
): Item => ({
  kind: "tradeIn",
  id,
  tradedPhone: phone,
  name: phone ? { en: `Trade-in: ${phone}`, es: `Canje: ${phone}` } : { en: "Trade-in", es: "Canje" },
  detail: creditCents ? undefined : cardCents ? rewardCard(cardCents) : NO_CREDIT_YET,
  isUnpriced: !creditCents,
  nowCents: 0,
  monthlyCents: -Math.round(creditCents / INSTALLMENTS),
  months: INSTALLMENTS,
});

const NO_CREDIT_YET: Localized = {
  en: "No credit yet: our partner looks at it first",
  es: "Aún sin crédito: nuestro socio lo revisa primero",
};

const rewardCard = (cents: number): Localized => ({
  en: `Reward card of ${dollars(cents)}`,
  es: `Tarjeta de regalo de ${dollars(cents)}`,
});

/** What is taken off a phone's installments for a number that comes along. */
export const numberCreditItem = (creditCents: number): Item => ({
  kind: "numberCredit",
  id: "keep-your-number",
  name: { en: "Credit for your number", es: "Crédito por tu número" },
  nowCents: 0,
  monthlyCents: -Math.round(creditCents / INSTALLMENTS),
  months: INSTALLMENTS,
});

/** Credits make a phone's installments nothing at most: the rest of them is not paid. */
export function withCreditsInPrice(items: Item[]): Item[] {
  const phone = items.find(({ kind }) => kind === "device");
  if (!phone?.months) return items;
  let left = phone.monthlyCents;
  return items.map((item) => {
    if (item.kind !== "tradeIn" && item.kind !== "numberCredit") return item;
    const before = left;
    left = Math.max(0, left + item.monthlyCents);
    return { ...item, monthlyCents: left - before };
  });
}
