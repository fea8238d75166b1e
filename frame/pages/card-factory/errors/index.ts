export { ForYouErrorCard, type ForYouErrorCardProps } from "./ForYouErrorCard";
export { isRefreshOnErrorEnabled } from "./isRefreshOnErrorEnabled";
export { SlimErrorCard, type SlimErrorCardProps } from "./SlimErrorCard";
export {
  iconData,
  paymentMethodWarningFillIconTestId,
  WarningWithFillIcon,
  type WarningWithFillIconProps,
} from "./WarningWithFillIcon";
