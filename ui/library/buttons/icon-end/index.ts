export { ButtonWithIconEnd, type ButtonWithIconEndProps } from "./ButtonWithIconEnd";
