export type { PromotionInfo } from "./promotion";
