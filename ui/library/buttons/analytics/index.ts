export { ActionButtonWithIcon } from "./ActionButtonWithIcon";
export { Button, type ButtonProps } from "./Button";
export { ButtonWithIcon } from "./ButtonWithIcon";
export { ButtonWithIconRight } from "./ButtonWithIconRight";
export { ButtonWithSpinner } from "./ButtonWithSpinner";
export { ContainerButtonStyle, TextButtonStyle } from "./buttonTypes";
