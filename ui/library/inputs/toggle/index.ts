export { CalendarIconSvg } from "./CalendarIconSvg";
export {
  IconForNonEditableField,
  NonEditableFieldWithIcon,
  NonEditableIcon,
} from "./NonEditableFieldWithIcon";
export { Toggle, type ToggleProps } from "./Toggle";
export { ToggleWithLabel } from "./ToggleWithLabel";
