export {
  PRICE_LOCKUP_TEST_IDS,
  PriceLockup,
  type PriceLockupProps,
  PriceLockupRight,
} from "./PriceLockup";
export { PRICE_LOCKUP_SIZES, type PriceLockupSize, PriceLockupSizeEnum } from "./price";
