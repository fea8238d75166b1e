import { refuse } from "../../frame/routes";
import { type Item, tradeInItem } from "./catalogue/items";

/** A phone that the trade-in partner takes, whoever sold it. */
export interface TradeInModel {
  /** The partner's code. */
  code: string;
  brand: string;
  name: string;
  /** What a whole one is worth; nothing where the partner gives no price before it has seen the phone. */
  capacities: { storageGb: number; cents?: number }[];
}

const model = (
  brand: string,
  name: string,
  ...capacities: [storageGb: number, cents?: number][]
): TradeInModel => ({
  code: name.toUpperCase().replaceAll(" ", "-"),
  brand,
  name,
  capacities: capacities.map(([storageGb, cents]) => ({ storageGb, cents })),
});

export const tradeInModels: TradeInModel[] = [
  model("Lumo", "Lumo 12", [256, 54_000], [512, 58_000], [1024, 62_000]),
  model("Lumo", "Lumo 11", [128, 36_000], [256, 40_000]),
  model("Lumo", "Lumo 10", [128, 24_000]),
  model("Lumo", "Lumo 9", [128, 15_000]),
  model("Lumo", "Lumo 8", [64, 6_000]),
  model("Trail", "Trail 4", [128, 18_000]),
  model("Trail", "Trail 3", [64]),
  model("Kestrel", "Kestrel K7", [128, 30_000], [256, 33_000]),
  model("Kestrel", "Kestrel K5", [64, 9_000], [128, 11_000]),
  // So old that nobody knows its storage.
  model("Kestrel", "Kestrel K1", [0, 3_000]),
];

/** For each "no" to a question about its condition the partner pays half as much. A phone that is still locked is worth nothing. */
export function tradeInCents(
  { capacities }: TradeInModel,
  storageGb: number,
  answers: { code: string; isYes: boolean }[] = [],
): number | undefined {
  const whole = capacities.find((capacity) => capacity.storageGb === storageGb)?.cents;
  if (whole === undefined) return undefined;
  const noes = answers.filter(({ isYes }) => !isYes);
  if (noes.some(({ code }) => code === "DEACTIVATED")) return 0;
  return Math.round(whole / 2 ** noes.length);
}

const MOST_CREDIT_CENTS = 80_000;
const LEAST_CREDIT_CENTS = 10_000;

/** With a new phone in installments the carrier adds as much again, paid as equal credits on the bill. */
export const tradeInCreditCents = (partnerCents: number) => Math.min(MOST_CREDIT_CENTS, partnerCents * 2);

/** For what is worth little even when it is whole, there is a reward card with the partner's price. */
export const bringsRewardCard = (model: TradeInModel, storageGb: number): boolean =>
  (tradeInCents(model, storageGb) ?? LEAST_CREDIT_CENTS) < LEAST_CREDIT_CENTS;

/** "LUMO-10-128": offers and orders name a phone with its capacity. */
export const tradeInCode = ({ code }: TradeInModel, storageGb: number): string => `${code}-${storageGb}`;

export function tradeInPhoneOf(modelCode = ""): { model: TradeInModel; storageGb: number } | undefined {
  const model = tradeInModels.find(({ code }) => modelCode.startsWith(`${code}-`));
  return model && { model, storageGb: Number(modelCode.slice(model.code.length + 1)) };
}

/** Answers as the app sends them. */
export const conditionAnswersOf = (questions: unknown[] = []) =>
  (questions as { questionCode?: string; skuCode?: string }[]).map(({ questionCode = "", skuCode }) => ({
    code: questionCode,
    isYes: skuCode === "Y",
  }));

/** A phone in trade, as an order names it. */
interface TradedPhone {
  modelCode?: string;
  questions?: unknown[];
}

/** What a phone in an order brings. The partner's price stands in its own books, whatever the order says. */
export function tradeInFor(offerId: string, { modelCode, questions }: TradedPhone = {}): Item {
  const { model, storageGb } = tradeInPhoneOf(modelCode) ?? refuse(400);
  const cents = tradeInCents(model, storageGb, conditionAnswersOf(questions)) ?? 0;
  return bringsRewardCard(model, storageGb)
    ? tradeInItem(offerId, model.name, 0, cents)
    : tradeInItem(offerId, model.name, tradeInCreditCents(cents));
}
