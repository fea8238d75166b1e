export { ButtonWithStyle, type ButtonWithStyleProps } from "./ButtonWithStyle";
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
export { type ButtonPalette, type ButtonVariantName, getButtonStyleVariants } from "./buttonStyleVariants";
