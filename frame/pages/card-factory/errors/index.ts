export { ForYouErrorCard } from "./ForYouErrorCard";
export { isRefreshOnErrorEnabled } from "./isRefreshOnErrorEnabled";
export { SlimErrorCard } from "./SlimErrorCard";
export {
  iconData,
  paymentMethodWarningFillIconTestId,
  WarningWithFillIcon,
} from "./WarningWithFillIcon";
