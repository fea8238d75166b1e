export { ButtonWithIconEnd } from "./ButtonWithIconEnd";
