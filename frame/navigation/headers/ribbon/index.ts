export { RibbonHeader, RibbonHeaderBack } from "./artwork";
export { RibbonAppHeader } from "./RibbonAppHeader";
export { ribbonAppHeaderTestIds } from "./ribbonTestIds";
export { useRibbonAppHeaderAnimation } from "./useRibbonAppHeaderAnimation";
export { useRibbonHeight } from "./useRibbonHeight";
