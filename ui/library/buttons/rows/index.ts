export { ButtonsWithIconAndChevron } from "./ButtonsWithIconAndChevron";
export {
  ButtonWithIconAndChevron,
  type ButtonWithIconAndChevronProps,
  getButtonTitleTestId,
} from "./ButtonWithIconAndChevron";
export {
  ButtonIconType,
  GenericAddOnIcon,
  getButtonIcon,
  trevantIcon,
  upgradeIcon,
  WirelessNetworkIconSB,
  wirelessNetworkIcon,
} from "./buttonIcons";
