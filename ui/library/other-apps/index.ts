export { openOutside, sayNotOpened, sayNotShared } from "./openOutside";
