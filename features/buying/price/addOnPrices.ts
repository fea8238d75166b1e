import { featureFlagsManager } from "@quarvel/core/flags";
import { toCents } from "@quarvel/core/utils/pure";
import { NO_THANKS_OPTION } from "@quarvel/features/buying/names";
import { formatPrice } from "@quarvel/ui/library/price-summary";

/** The back end's words beside the prices. */
export interface PriceLabels {
  free?: string;
  monthly?: string;
  onetime?: string;
  plusTaxes?: string;
}

interface PriceBlockLabels {
  firstHeader?: string;
  secondHeader?: string;
  subText?: string;
  firstText?: string;
  secondText?: string;
}

/** A phone that is given away is sold for some cents a month. */
const FREE_UP_TO_CENTS = 9;
const NO_PRICE_TEXT = "$0.00";

export const isFree = (monthlyPrice: number | string | undefined): boolean => {
  const cents = toCents(monthlyPrice) ?? 0;
  return cents > 0 && cents <= FREE_UP_TO_CENTS;
};

/** Protection that the customer pays for; the way to decline it is an option too. */
export const isProtected = ({ skuId, offerId }: { skuId?: string; offerId?: string } = {}): boolean =>
  !!skuId && !!offerId && offerId !== NO_THANKS_OPTION;

export const getAccessoriesPrice = (accessories: { price?: number }[] | undefined): number | undefined =>
  accessories?.reduce((sum, { price }) => sum + (price ?? 0), 0);

/** A free phone with protection that costs something is paid for each month. */
export const isFreeWithAddOns = (
  devicePrice: number | undefined,
  addOn?: { price?: number },
  further?: { monthlyPrice?: number },
): boolean => isFree(devicePrice) && !addOn?.price && !further?.monthlyPrice;

/** The phone with what is paid monthly besides. One that was paid at once may bring a credit, which lowers the rest. */
export const getMonthlyPriceWithAddOns = (
  devicePrice: number | undefined,
  addOn?: { price?: number },
  further?: { monthlyPrice?: number },
): number =>
  isFreeWithAddOns(devicePrice, addOn, further)
    ? 0
    : (devicePrice ?? 0) + (addOn?.price ?? 0) + (further?.monthlyPrice ?? 0);

export const getMonthlyPriceText = (
  devicePrice: number | undefined,
  addOn?: { price?: number },
  further?: { monthlyPrice?: number },
  labels?: PriceLabels,
): string =>
  isFreeWithAddOns(devicePrice, addOn, further)
    ? (labels?.free ?? "")
    : formatPrice(getMonthlyPriceWithAddOns(devicePrice, addOn, further));

export const getOnetimePrice = (devicePrice = 0, accessoriesPrice = 0): number =>
  devicePrice + accessoriesPrice;

export const getTodayPrice = (
  devicePrice: number | undefined,
  accessories?: { totalAccessoriesPrice?: number },
): string => formatPrice(getOnetimePrice(devicePrice, accessories?.totalAccessoriesPrice));

/** What the price block reads. */
export function getAllLabels(
  isFreeDevice: boolean,
  monthlyText: string | undefined,
  todayText: string,
  labels: PriceLabels = {},
): PriceBlockLabels {
  const secondText = todayText === NO_PRICE_TEXT ? undefined : todayText;
  const showsFree =
    isFreeDevice && !(secondText && featureFlagsManager.getFeatureFlag("SVC_ENABLE_ADD_ONS_FREE_WITH_PRICE"));
  return showsFree
    ? { firstHeader: labels.free, secondHeader: "", subText: "", firstText: "", secondText }
    : {
        firstHeader: labels.monthly,
        secondHeader: labels.onetime,
        subText: labels.plusTaxes,
        firstText: monthlyText ?? "",
        secondText,
      };
}
