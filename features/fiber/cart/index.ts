export { FiberCartSelfInstallPage, FiberCartTechInstallPage } from "./FiberCartPage";
export { FiberCheckoutPage } from "./FiberCheckoutPage";
export type { FiberCheckoutPriceRecord } from "./FiberCheckoutPriceCard";
