import { replaceBracketsWithValue } from "@quarvel/core/utils/pure";
import { PaymentOptionType, SelectedInstallment } from "@quarvel/features/buying/names";
import { hasPassed, type MissedCards } from "@quarvel/features/buying/obstacles";
import {
  type ConditionAnswer,
  getMonthlyDiscountedPrice,
  getPrice,
  PromoType,
  TradeInCard,
  type TradeInDeviceCondition,
  TradeInFlowRoot,
  type TradeInLabels,
  type TradeInLegalDetails,
  type TradeInModelDetails,
  TradeInStack,
  type TradeInStepParams,
} from "@quarvel/features/trade-in/offers";
import { text } from "./texts";

/** What the trade-in row of a product page says. */
interface TradeInDisplay {
  deviceName: string;
  subTitle: string;
  tradeInLegalText: string;
  /** Without the currency; "0" where nothing comes off the monthly price. */
  monthlyDiscountFix: string;
  /** Paid as credits on the bill, not with a reward card. */
  isTradeInPromo: boolean;
  /** All credits together, in dollars. */
  totalDiscount: number;
}

export const TradeInInitialValue: TradeInDisplay = {
  deviceName: "",
  subTitle: "",
  tradeInLegalText: "",
  monthlyDiscountFix: "",
  isTradeInPromo: false,
  totalDiscount: 0,
};

/** The phone in trade, as the order and the cart are told of it. */
export interface HylaTradeInInfo {
  capacity: string;
  tradeInDeviceCondition: TradeInDeviceCondition;
  questions: ConditionAnswer[];
  modelDetails: TradeInModelDetails;
  brandName: string;
  /** Of the phone that is bought. */
  productSKU: string;
  hylaOfferCode: string;
  finalDiscount: number;
}

/** What a page's other cards know of the trade-in. */
export interface SelectedTradeIn {
  tradeInPrice: number;
  /** The part of it that lowers the monthly price: nothing of a reward card. */
  totalDiscount: number;
  hylaTradeInInfo: HylaTradeInInfo;
}

/** The phone that the customer hands in, with what was said about it and what it brings. */
export interface PhoneInTrade {
  info: HylaTradeInInfo;
  modelName: string;
  promoType?: PromoType;
  /** The line has it now. */
  isFromCurrentDevice: boolean;
  legalDetails?: TradeInLegalDetails;
  /** Product id of the new phone that the partner has made its offer for. */
  valuedFor?: string;
}

/** What the page's shared record keeps: the cards are drawn anew for each phone that is looked at. */
export interface TradeInPageValues extends MissedCards {
  tradeInChoice?: "tradeIn" | "noThanks";
  phoneInTrade?: PhoneInTrade;
  /** Absent while the phone's value for the new one isn't known. */
  selectedTradeIn?: SelectedTradeIn;
  /** Either row was picked. */
  isAnyTradeInOptionSelected?: boolean;
  /** The rows are there to pick from. */
  isTradeInOffered?: boolean;
  /** One of `SelectedInstallment` or `PaymentOptionType`. */
  selectedInstallment?: string;
}

/** The cards that ask about a trade-in; a page has one of them, or shows the rows itself. */
export const TRADE_IN_CARDS = ["AGNOSTIC_TRADE_IN_CARD", "NATIVE_UPGRADE_TRADE_IN_CARD", "AAL_TRADE_IN_CARD"];

/** Whoever has gone on without the card gets none for this phone, also if it comes after all. */
export const tradeInChoiceOf = (page: TradeInPageValues): TradeInPageValues["tradeInChoice"] =>
  page.tradeInChoice ?? (hasPassed(page, TRADE_IN_CARDS) ? "noThanks" : undefined);

const PAID_AT_ONCE: (string | undefined)[] = [SelectedInstallment.ONETIME, PaymentOptionType.PAY_IN_FULL];

/** Whoever pays at once isn't asked. */
export const isTradeInToAnswer = (page: TradeInPageValues): boolean =>
  !tradeInChoiceOf(page) && !PAID_AT_ONCE.includes(page.selectedInstallment);

interface TradeInValue {
  make?: string;
  model?: string;
  promoType?: PromoType;
  discount?: number;
  /** In the place of a value that isn't known. */
  note?: string;
}

interface NewPhone {
  months?: number;
  /** Under the chosen payment, in dollars. */
  price?: number;
}

export function getTradeInDisplay(
  labels: TradeInLabels,
  { make = "", model = "", promoType, discount = 0, note }: TradeInValue,
  { months, price = 0 }: NewPhone,
): TradeInDisplay {
  const isTradeInPromo = promoType !== PromoType.REWARD_CARD;
  const { currency = "" } = labels;
  const value = isTradeInPromo ? labels.estimatedTradeInValue : labels.estimatedGiftCardValue;
  const legal = isTradeInPromo ? labels.tradeInCreditLegalText : labels.tradeInRewardCardLegalText;
  const device = { deviceName: replaceBracketsWithValue(labels.tradeInADevice, nameOfPhone(make, model)) };
  if (note || !discount)
    return {
      ...TradeInInitialValue,
      ...device,
      subTitle: note || text("tradeInOption.worthNothing"),
      monthlyDiscountFix: "0",
      isTradeInPromo,
    };
  // Credits end where the phone costs nothing more.
  const paid = isTradeInPromo && months && price ? Math.min(discount, price * months) : discount;
  const terms = replaceBracketsWithValue(
    legal,
    currency,
    getPrice(paid),
    ...(months ? [String(months)] : []),
  );
  const plainTerms = text(isTradeInPromo ? "tradeInOption.inCredits" : "tradeInOption.onRewardCard");
  return {
    ...device,
    subTitle: replaceBracketsWithValue(value, currency, getPrice(discount)),
    // Terms that name the months have none for a phone that is only sold at once.
    tradeInLegalText: terms.includes("[[") ? plainTerms : terms,
    monthlyDiscountFix: getMonthlyDiscountedPrice(discount, months, price),
    isTradeInPromo,
    totalDiscount: isTradeInPromo ? discount : 0,
  };
}

/** Many models bear their maker's name already. */
const nameOfPhone = (make: string, model: string) =>
  model.startsWith(make) ? model : `${make} ${model}`.trim();

interface PricesByPayment<Price> {
  monthly?: Price;
  trevant?: Price;
  onetime?: Price;
}

/** The price that holds for the chosen payment; the monthly one where that has none. */
export function getPriceDetails<Price>(
  isMonthly: boolean,
  isTrevant: boolean,
  prices: PricesByPayment<Price> | undefined,
): Price | undefined {
  const chosen = isTrevant ? prices?.trevant : !isMonthly ? prices?.onetime : undefined;
  return chosen ?? prices?.monthly;
}

/** Leads back to the phone's conditions, where the given answers stand. */
export const getDeviceConditionNavigationFSParams = (
  currency: string | undefined,
  newSkuId: string | undefined,
  newProductId: string | undefined,
  discount: number | undefined,
  promoType: PromoType | undefined,
  modelDetails: TradeInModelDetails,
  brandName: string,
  offerCode: string,
  deviceConditionAnswers: ConditionAnswer[],
) => ({
  routeName: TradeInStack.DEVICE_CONDITIONS_PAGE,
  navigationArgs: {
    submittedCard: TradeInCard.CURRENT_DEVICE,
    isFromCurrentDeviceFlow: true,
    brandName,
    promoType,
    tradeInDiscount: discount ?? 0,
    currency,
    capacityName: modelDetails.capacity,
    offerCode,
    modelDetails,
    newSkuId,
    newProductId,
    flowCode: TradeInFlowRoot.UpgradeDevice,
    deviceConditionAnswers,
  } satisfies TradeInStepParams as TradeInStepParams,
});
