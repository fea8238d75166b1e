interface Option {
  isSelected?: boolean;
  action?: string;
}

export const getSelectedIndex = (options: readonly Option[]): number =>
  options.findIndex(({ isSelected }) => isSelected);

export const getSelectedAction = (options: readonly Option[]): string | undefined =>
  options[getSelectedIndex(options)]?.action;

/** Of equal segments of a width: their places, and where each begins. */
export const getInputRange = (items: readonly unknown[]): number[] => items.map((_, index) => index);
export const getOutputRange = (width: number, items: readonly unknown[]): number[] =>
  items.map((_, index) => (index * width) / items.length);
