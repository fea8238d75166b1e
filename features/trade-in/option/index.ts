export { TradeInOptionRows } from "./TradeInOptionRows";
export {
  getDeviceConditionNavigationFSParams,
  getPriceDetails,
  type HylaTradeInInfo,
  type SelectedTradeIn,
  TradeInInitialValue,
  type TradeInPageValues,
} from "./tradeInOption";
export {
  type TradeInCardData,
  type TradeInOption,
  useTradeInOption,
} from "./useTradeInOption";
export { tellTradeInOpen, useTradeInSettled } from "./useTradeInSettled";
