export { StatusBarSigns } from "./StatusBarSigns";
