export interface Color {
  common: { name: string; htmlColor: string };
  /** Those that this color is made in. */
  capacities: { capacity: string; inStock: boolean }[];
}

export const isColorSelected = (
  { name }: { name: string },
  selected: Pick<Color, "common"> | undefined,
): boolean => name === selected?.common.name;

/** Here a color counts only in the wanted capacity: one that is not made in it can't be had either. */
export const isColorOutOfStock = (capacities: Color["capacities"], wanted: string | undefined): boolean =>
  !capacities.find(({ capacity }) => capacity === wanted)?.inStock;
