export { TradeInOptionRows } from "./TradeInOptionRows";
export {
  getDeviceConditionNavigationFSParams,
  getPriceDetails,
  type HylaTradeInInfo,
  type SelectedTradeIn,
  type TradeInDisplay,
  TradeInInitialValue,
} from "./tradeInOption";
export {
  type TradeInCardData,
  type TradeInOption,
  type TradeInOptionSettings,
  type TradeInPageValues,
  useTradeInOption,
} from "./useTradeInOption";
