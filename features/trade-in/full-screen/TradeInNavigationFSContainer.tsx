import type { TradeInFlowParams } from "@quarvel/features/trade-in/offers";

/** The trade-in's steps. Stands in a provider of `TradeInContext`. */
export const TradeInNavigationFSContainer = (_: Pick<TradeInFlowParams, "initialRoute">) => null;
