export { lazyScreen } from "./lazyScreen";
export { type AnyStack, type ScreenEntry, toScreenElements } from "./screenEntry";
export { createScreenRegistry, type ScreenRegistry } from "./screenRegistry";
