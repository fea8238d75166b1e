export type { DefaultQuantitySelectorProps } from "./DefaultQuantitySelector";
export { QuantitySelector } from "./QuantitySelector";
export {
  QUANTITY_SELECTOR_TEST_IDS,
  QUANTITY_SIZE,
  SIZE_MAP,
  SUFFIX_MULTIPLE_QUANTITY,
  SUFFIX_SINGLE_QUANTITY,
} from "./quantityConstants";
export { useQuantitySelectorHandlers } from "./useQuantitySelectorHandlers";
