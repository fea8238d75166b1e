export { CookiesOverlay } from "./CookiesOverlay";
