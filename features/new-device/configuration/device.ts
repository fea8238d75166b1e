import { getUniqueItems, isEqual } from "@quarvel/core/utils/pure";
import { PaymentOptionType, SelectedInstallment, type SelectedTrevant } from "@quarvel/features/buying/names";
import {
  getPhonePrices,
  getVariantPriceDetails,
  type PhonePrices,
  type PortInOffer,
  type PriceRecord,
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
  selectedTrevant?: SelectedTrevant;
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

/** Every color can be reached: one that does not come in the chosen capacity brings another. */
export function colorsOf(variants: DeviceVariant[], active: DeviceVariant | undefined): ColorValue[] {
  const named = variants.flatMap(({ color }) => (color?.name ? color : []));
  const allValues = getUniqueItems(named).map((color) => ({
    color,
    inStock: variantWith(variants, { color, capacity: active?.capacity })?.inStock ?? false,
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

interface ChosenPrice extends PhonePrices {
  /** The price as the catalogue has it, with its terms. */
  selectedPrice?: PriceRecord;
  isInstallment: boolean;
  /** What Trevant adds to each month. */
  monthlyTrevantCharge?: number;
}

export const isInstallmentPlan = ({ selectedInstallment }: DevicePageState): boolean =>
  selectedInstallment !== PaymentOptionType.PAY_IN_FULL;

export function chosenPriceOf(
  prices: Variants | undefined,
  skuId: string | undefined,
  page: DevicePageState,
  portInOffer: PortInOffer | undefined,
): ChosenPrice {
  const isInstallment = isInstallmentPlan(page);
  const { MONTHLY, ONETIME } = SelectedInstallment;
  const { selectedTrevant: trevant, selectedTradeIn: tradeIn } = page;
  const installment = isInstallment ? MONTHLY : ONETIME;
  const selectedPrice = getVariantPriceDetails(prices, skuId, installment, trevant);
  const price = selectedPrice?.price ?? 0;
  const basePrice = getVariantPriceDetails(prices, skuId, MONTHLY)?.price ?? price;
  return {
    ...getPhonePrices(prices, { skuId, installment, trevant, tradeIn, portInOffer }),
    selectedPrice,
    isInstallment,
    monthlyTrevantCharge: isInstallment && price > basePrice ? price - basePrice : undefined,
  };
}
