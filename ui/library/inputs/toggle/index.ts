export { CalendarIconSvg, type CalendarIconSvgProps } from "./CalendarIconSvg";
export {
  IconForNonEditableField,
  NonEditableFieldWithIcon,
  type NonEditableFieldWithIconProps,
  NonEditableIcon,
} from "./NonEditableFieldWithIcon";
export { Toggle, type ToggleProps } from "./Toggle";
export { ToggleWithLabel, type ToggleWithLabelProps } from "./ToggleWithLabel";
