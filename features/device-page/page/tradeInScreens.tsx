import { TradeInNavigationContainer } from "@quarvel/features/trade-in/classic";
import { TradeInNavigationFSContainer } from "@quarvel/features/trade-in/full-screen";
import { tradeInScreen } from "@quarvel/features/trade-in/offers";

/** A trade-in over the product page, in the older look and in full screen. */
export const AgnosticTradeInFlowScreen = tradeInScreen(TradeInNavigationContainer);
export const AgnosticTradeInFlowScreenFS = tradeInScreen(TradeInNavigationFSContainer);
