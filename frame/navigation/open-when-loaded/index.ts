export { forgetPageToLoad, openWhenLoaded } from "./openWhenLoaded";
