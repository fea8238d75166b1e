export { TradeInOptionRows } from "./TradeInOptionRows";
export {
  getDeviceConditionNavigationFSParams,
  getPriceDetails,
  type HylaTradeInInfo,
  type SelectedTradeIn,
  TradeInInitialValue,
} from "./tradeInOption";
export {
  type TradeInCardData,
  type TradeInOption,
  type TradeInPageValues,
  useTradeInOption,
} from "./useTradeInOption";
