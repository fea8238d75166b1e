export { FiberCartSelfInstallPage, FiberCartTechInstallPage } from "./FiberCartPage";
export { FiberCheckoutPage } from "./FiberCheckoutPage";
