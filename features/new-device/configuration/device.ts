import { getUniqueItems, isEqual } from "@quarvel/core/utils/pure";
import { PaymentOptionType, SelectedInstallment, SelectedTrevant } from "@quarvel/features/buying/names";
import {
  getPhonePrices,
  getVariantPriceDetails,
  type Payment,
  type PhonePrices,
  type PortInOffer,
  type PriceRecord,
  type Variant,
  type Variants,
} from "@quarvel/features/buying/price";
import type { SelectedTradeIn } from "@quarvel/features/trade-in/option";
import { getPageConfigEntry } from "@quarvel/frame/pages/skeleton-page/api";
import type { PageState } from "@quarvel/frame/pages/skeleton-page/context";
import type { DeviceConfigurationParams } from "../names";

/** The phone in one color and capacity. */
export interface DeviceVariant {
  skuId: string;
  color: { name: string; htmlColor: string };
  /** "256 GB" */
  capacity: string;
  inStock: boolean;
}

/** What the cards of the device's page share. */
export interface DevicePageState extends DeviceConfigurationParams {
  /** The color and capacity that the customer has chosen; before that the page has its own. */
  selectedSku?: string;
  selectedInstallment?: PaymentOptionType;
  /** One of `SelectedTrevant`. */
  selectedTrevant?: string;
  /** See `Payment`. */
  paymentStandIn?: Payment["standIn"];
  selectedTradeIn?: SelectedTradeIn;
}

const deviceEntryOf = ({ skeletonData }: PageState) =>
  getPageConfigEntry({ skeletonData, dataSourceId: "device-details" })?.[1];

export const getActiveVariantKey = (page: PageState): string | undefined =>
  page.selectedSku ?? deviceEntryOf(page)?.activeVariantKey;

export const getActiveProductKey = (page: PageState): string | undefined =>
  deviceEntryOf(page)?.queryParams?.productKey;

interface OptionValues<Value> {
  /** In the catalogue's order. */
  allValues: Value[];
  /** Those that go together with what else is chosen. */
  allowedValues?: Value[];
  selectedValue?: Value;
}

export interface ColorValue {
  color: DeviceVariant["color"];
  inStock: boolean;
}

interface CapacityValue {
  capacity: string;
  skuId?: string;
}

const allowed = <Value>({ allValues, allowedValues = [] }: OptionValues<Value>) =>
  allValues.filter((value) => allowedValues.some((other) => isEqual(other, value)));

export const getCapacitiesList = (values: OptionValues<CapacityValue>): CapacityValue[] => {
  const { selectedValue } = values;
  const kept = allowed(values).map((value) =>
    selectedValue && selectedValue.capacity === value.capacity ? selectedValue : value,
  );
  return getUniqueItems(kept);
};

/** What is sold out stands last. */
export function getColorsList(values: OptionValues<ColorValue>): ColorValue[] {
  const { selectedValue } = values;
  const kept = allowed(values).map((value) =>
    selectedValue && isEqual(selectedValue.color, value.color) ? selectedValue : value,
  );
  return getUniqueItems([
    ...kept.filter(({ inStock }) => inStock),
    ...kept.filter(({ inStock }) => !inStock),
  ]);
}

/** Every color can be reached: one that does not come in the wanted capacity brings another. */
export function colorsOf(variants: DeviceVariant[], capacity: string | undefined): ColorValue[] {
  const named = variants.flatMap(({ color }) => (color?.name ? color : []));
  const allValues = getUniqueItems(named).map((color) => ({
    color,
    inStock: variantWith(variants, { color, capacity })?.inStock ?? false,
  }));
  return getColorsList({ allValues, allowedValues: allValues });
}

export function capacitiesOf(variants: DeviceVariant[], active: DeviceVariant | undefined): CapacityValue[] {
  const known = variants.filter(({ skuId }) => skuId);
  const asCapacity = ({ capacity, skuId }: DeviceVariant) => ({ capacity, skuId });
  return getCapacitiesList({
    allValues: known.map(asCapacity),
    allowedValues: known.filter(({ color }) => isEqual(color, active?.color)).map(asCapacity),
  });
}

/** The wanted color in the wanted capacity, else in one that can be had, else in any. */
export function variantWith(
  variants: DeviceVariant[],
  { color, capacity }: Pick<DeviceVariant, "color"> & { capacity?: string },
): DeviceVariant | undefined {
  const inColor = variants.filter((variant) => isEqual(variant.color, color));
  return (
    inColor.find((variant) => variant.capacity === capacity) ??
    inColor.find(({ inStock }) => inStock) ??
    inColor[0]
  );
}

/** Without a price the phone isn't sold as it is chosen. */
interface ChosenPrice extends Partial<PhonePrices> {
  /** The price as the catalogue has it, with its terms. */
  selectedPrice?: PriceRecord;
  isInstallment: boolean;
  /** What Trevant adds to each month. */
  monthlyTrevantCharge?: number;
}

export const isInstallmentPlan = ({ selectedInstallment }: DevicePageState): boolean =>
  selectedInstallment !== PaymentOptionType.PAY_IN_FULL;

/** This page names the ways to pay otherwise than the prices do. */
export const paymentOf = (page: DevicePageState): Payment => ({
  installment: isInstallmentPlan(page) ? SelectedInstallment.MONTHLY : SelectedInstallment.ONETIME,
  trevant: page.selectedTrevant,
  standIn: page.paymentStandIn,
});

export function chosenPriceOf(
  prices: Variants | undefined,
  skuId: string | undefined,
  page: DevicePageState,
  portInOffer: PortInOffer | undefined,
): ChosenPrice {
  const payment = paymentOf(page);
  const isInstallment = isInstallmentPlan(page);
  const hasTrevant = isInstallment && payment.trevant === SelectedTrevant.TREVANT;
  const selectedPrice = getVariantPriceDetails(prices, skuId, payment.installment, payment.trevant);
  return {
    ...getPhonePrices(prices, { skuId, ...payment, tradeIn: page.selectedTradeIn, portInOffer }),
    selectedPrice,
    isInstallment,
    monthlyTrevantCharge: hasTrevant ? trevantChargeOf(prices?.[skuId ?? ""]?.monthly) : undefined,
  };
}

/** What Trevant adds to each month, where this color and capacity is sold with it and without. */
export function trevantChargeOf({ base, trevant }: Variant["monthly"] = {}): number | undefined {
  if (trevant?.price === undefined || base?.price === undefined) return undefined;
  return trevant.monthlyTrevantCharge ?? Math.max(0, trevant.price - base.price);
}
