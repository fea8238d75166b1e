export { ButtonWithStyle } from "./ButtonWithStyle";
export {
  type ButtonStyleVariant,
  buildIconSolo,
  buildIconSoloFW,
  buildSpinner,
  buildTextFW,
  buildTextWithIcon,
  buildTextWithIconFW,
  type ChildrenProps,
} from "./builders";
export { ButtonSize } from "./buttonSize";
export { type ButtonVariantName, getButtonStyleVariants } from "./buttonStyleVariants";
