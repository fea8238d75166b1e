export { openWhenLoaded, type PageToLoad } from "./openWhenLoaded";
