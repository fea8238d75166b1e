import type { DeviceRecord, DeviceVariant, ListedDevice } from "@quarvel/features/upgrade/state";

type VariantOf = DeviceVariant & { sku: string };

const variantsOf = ({ variants = {} }: DeviceRecord): VariantOf[] =>
  Object.entries(variants).map(([sku, variant]) => ({ ...variant, sku }));

/** More tabs would leave their names no room. */
const MOST_BRANDS = 3;

/** The brands that get a tab of their own, in the shop's order. All others share one. */
export function brandsWithTab(devices: ListedDevice[]): string[] {
  const brands = [...new Set(devices.map(({ deviceBrand }) => deviceBrand))];
  return brands.length > MOST_BRANDS + 1 ? brands.slice(0, MOST_BRANDS) : brands;
}

interface ColorEntry {
  colorCode: string;
  colorLabel: string;
  capacity: string | undefined;
  /** In the wanted capacity, where the color comes in it. */
  inStock: boolean;
  skuId: string;
}

interface CapacityEntry {
  capacity: string;
  inStock: boolean;
  skuId: string;
}

const isInStock = ({ inStock }: DeviceVariant) => inStock !== false;

/** Of several variants with one value in common, the one that keeps the customer's other choice. */
function groupBy(
  variants: VariantOf[],
  keyOf: (variant: VariantOf) => string,
  keeps: (one: VariantOf) => boolean,
) {
  const keys = [...new Set(variants.map(keyOf))];
  return keys.map((key) => {
    const group = variants.filter((variant) => keyOf(variant) === key);
    return { key, variant: group.find(keeps) ?? group.find(isInStock) ?? group[0]! };
  });
}

const colorOf = ({ color }: DeviceVariant) => color?.name ?? "";
const capacityOf = ({ capacity = "" }: DeviceVariant) => capacity;

export function colorsOf(device: DeviceRecord, wanted: string | undefined): ColorEntry[] {
  const colors = groupBy(variantsOf(device), colorOf, ({ capacity }) => capacity === wanted);
  return colors.map(({ key, variant }) => ({
    colorCode: variant.color?.code ?? "",
    colorLabel: key,
    capacity: variant.capacity,
    inStock: isInStock(variant),
    skuId: variant.sku,
  }));
}

export function capacitiesOf(device: DeviceRecord, chosen: DeviceVariant | undefined): CapacityEntry[] {
  const capacities = groupBy(
    variantsOf(device),
    capacityOf,
    (variant) => colorOf(variant) === (chosen && colorOf(chosen)),
  );
  return capacities.map(({ key, variant }) => ({
    capacity: key.toUpperCase(),
    inStock: isInStock(variant),
    skuId: variant.sku,
  }));
}

export const getSelectedColorIndex = (colors: Pick<ColorEntry, "colorLabel">[], label?: string): number =>
  Math.max(0, label ? colors.findIndex(({ colorLabel }) => colorLabel === label) : 0);
