export { ActionButtonWithIcon, type ActionButtonWithIconProps } from "./ActionButtonWithIcon";
export { Button, type ButtonProps } from "./Button";
export { ButtonWithIcon, type ButtonWithIconProps } from "./ButtonWithIcon";
export { ButtonWithIconRight, type ButtonWithIconRightProps } from "./ButtonWithIconRight";
export { ButtonWithSpinner, type ButtonWithSpinnerProps } from "./ButtonWithSpinner";
export { ContainerButtonStyle, TextButtonStyle } from "./buttonTypes";
