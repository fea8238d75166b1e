/*
 * Finds which color and capacity belong together as one variant, either from a SKU or from a color
 * with a wanted capacity. These are pure functions over the lists they get, and they answer
 * undefined where nothing fits, so callers can chain them with ?? as fallbacks.
 */
import type { PhoneCapacity, PhoneColor } from "../devicePage";

export const isColorSelected = (
  color: { name: string },
  selectedColor: Pick<PhoneColor, "common"> | undefined,
): boolean => color.name === selectedColor?.common.name;

/** A color that is not made in the wanted capacity can still be had in another one. */
export const isColorOutOfStock = (
  capacities: Pick<PhoneCapacity, "capacity" | "inStock">[],
  wanted: string | undefined,
): boolean => capacities.find(({ capacity }) => capacity === wanted)?.inStock === false;

interface ChosenVariant {
  selectedSku: string;
  selectedColor: PhoneColor;
  selectedCapacity: PhoneCapacity;
}

const variant = (color: PhoneColor, capacity: PhoneCapacity): ChosenVariant => ({
  selectedSku: capacity.skuId,
  selectedColor: color,
  selectedCapacity: capacity,
});

export const firstOf = ([color]: PhoneColor[]): ChosenVariant | undefined =>
  color && variantIn(color, undefined);

export function variantWith(colors: PhoneColor[], skuId: string | undefined): ChosenVariant | undefined {
  for (const color of colors) {
    const capacity = color.capacities.find((each) => each.skuId === skuId);
    if (capacity) return variant(color, capacity);
  }
  return undefined;
}

/** Another color keeps the capacity, if it is made in it. */
export function variantIn(color: PhoneColor, wanted: string | undefined): ChosenVariant | undefined {
  const { capacities } = color;
  // The wanted capacity wins even when sold out, then the first in stock, then the first at all.
  // Wanting 256 from 128 (sold out) and 512 (in stock) gives 512.
  const capacity =
    capacities.find((each) => each.capacity === wanted) ??
    capacities.find(({ inStock }) => inStock) ??
    capacities[0];
  return capacity && variant(color, capacity);
}
