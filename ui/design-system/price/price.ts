import type { TextStyleName } from "@quarvel/ui/design-system/text";
import { translate } from "./texts";

export const PriceLockupSizeEnum = { PROMO: "PROMO", LG: "LG", MD: "MD", SM: "SM" } as const;

export type PriceLockupSize = keyof typeof PriceLockupSizeEnum;

export const PRICE_LOCKUP_SIZES = Object.values(PriceLockupSizeEnum);

export const CURRENCY_SYMBOL = "$";

/** "month" gives "mo". */
export const getTrimmedSuffix = (unit: string) => unit.slice(0, 2);

// The unit comes as an English word; the month, the usual one, has its words in both languages.
const MONTH = "month";

const perUnit = (unit: string) =>
  unit === MONTH ? translate("priceLockup.perMonth") : translate("priceLockup.perUnit", { unit });

const perShortUnit = (unit: string) =>
  unit === MONTH ? translate("priceLockup.perMonthShort") : `/${getTrimmedSuffix(unit)}.`;

type PriceWords = { prefixValue?: string; suffixValue?: string };

/** The words around the amount. There is room for the whole unit only under it, and not beside a prefix. */
export function getPriceResult(
  stacked: boolean,
  prefix: boolean,
  suffix: boolean,
  unit: string,
  size: PriceLockupSize,
): PriceWords {
  const words: PriceWords = prefix ? { prefixValue: translate("priceLockup.asLowAs") } : {};
  if (!suffix || !unit) return words;
  const hasRoom = stacked && (size === "SM" || !prefix);
  return { ...words, suffixValue: hasRoom ? perUnit(unit) : perShortUnit(unit) };
}

type Styles = Partial<Record<PriceLockupSize, TextStyleName>>;

export const STYLES_PRICE: Record<PriceLockupSize, TextStyleName> = {
  PROMO: "numbers4XlMedium",
  LG: "numbersXlMedium",
  MD: "headingMdMedium",
  SM: "headingXsMedium",
};

const STYLES_DEFAULT: Styles = { LG: "bodyLgRegular", MD: "bodyBaseRegular", SM: "bodyXsRegular" };
const STYLES_STACKED = {
  prefix: { LG: "bodyBaseRegular", MD: "bodyBaseRegular", SM: "bodyXsRegular" } as Styles,
  suffix: STYLES_DEFAULT,
};
const STYLES_STACKED_NO_PREFIX: Styles = STYLES_STACKED.prefix;

export function getStyleName(size: PriceLockupSize, stacked: boolean, hasPrefix: boolean) {
  if (!stacked) return { prefixStyleName: STYLES_DEFAULT[size], suffixStyleName: STYLES_DEFAULT[size] };
  const suffixStyles = hasPrefix ? STYLES_STACKED.suffix : STYLES_STACKED_NO_PREFIX;
  return { prefixStyleName: STYLES_STACKED.prefix[size], suffixStyleName: suffixStyles[size] };
}

/** Whole amounts have no decimals unless asked for; a label that is no number stays as it is. */
function formatAmount(price: number | string, decimalPlaces?: number): string {
  const amount = typeof price === "number" ? price : Number(price.replace(/[$,\s]/g, "") || Number.NaN);
  if (!Number.isFinite(amount)) return String(price).replace(/^\$/, "");
  const decimals = decimalPlaces ?? (Number.isInteger(amount) ? 0 : 2);
  return amount.toLocaleString("en-US", { minimumFractionDigits: decimals, maximumFractionDigits: decimals });
}

/** The currency sign and what follows it; a price may also be a word, "Included". */
export function getPriceParts(
  price: number | string,
  decimalPlaces?: number,
): [symbol: string, amount: string] {
  const text = formatAmount(price, decimalPlaces);
  const [, minus, amount] = /^(-?)(\d.*)$/.exec(text) ?? [];
  return amount ? [`${minus}${CURRENCY_SYMBOL}`, amount] : ["", text];
}
