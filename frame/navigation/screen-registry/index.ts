export { type LazyComponent, lazyComponent, lazyScreen } from "./lazyScreen";
export { type Load, loaded } from "./load";
export { ScreenFailure } from "./ScreenFailure";
export { type AnyStack, prepareScreen, type ScreenEntry, toScreenElements } from "./screenEntry";
export { createScreenRegistry } from "./screenRegistry";
