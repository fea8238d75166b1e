export { TradeInNavigationFSContainer } from "./TradeInNavigationFSContainer";
