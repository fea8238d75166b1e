export { InfoIconSvg } from "./InfoIconSvg";
