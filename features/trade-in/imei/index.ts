export { ImeiLoaderPage } from "./ImeiLoaderPage";
export type { TradeInImeiDetails } from "./imeiService";
export type { TradeInImeiContent } from "./state";
export { tradeInImeiTestIds } from "./testIds";
export { text as imeiText } from "./texts";
export { useTradeInIMEI } from "./useTradeInIMEI";
