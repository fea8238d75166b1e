export { openWhenLoaded } from "./openWhenLoaded";
