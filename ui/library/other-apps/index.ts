export { openOutside, sayNotOpened } from "./openOutside";
