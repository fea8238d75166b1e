export { WbbBoostersStack, WbbConfiguration } from "./WbbConfiguration";
