import { IconSize } from "@quarvel/ui/design-system/tokens";

export const QUANTITY_SIZE = { small: "small", large: "large" } as const;

export const SIZE_MAP = { small: IconSize._MD, large: IconSize._LG };

/** The unit after the number; the texts bring it in the customer's language. */
export const SUFFIX_SINGLE_QUANTITY = "line";
export const SUFFIX_MULTIPLE_QUANTITY = "lines";

export const QUANTITY_SELECTOR_TEST_IDS = {
  decrement: "quantitySelector-decrement",
  quantity: "quantitySelector-quantity",
  increment: "quantitySelector-increment",
  loader: "quantitySelector-loader",
  minusActiveCircle: "quantitySelector-minusActiveCircle",
  minusActive: "quantitySelector-minusActive",
  minus: "quantitySelector-minus",
  plus: "quantitySelector-plus",
  plusActiveCircle: "quantitySelector-plusActiveCircle",
  plusActive: "quantitySelector-plusActive",
};
