export { TradeInNavigationContainer } from "./TradeInNavigationContainer";
