import { createContext } from "react";
import type { TradeInParent } from "./types";

/** Provided by the screen that hosts the steps, with what the card gave it. */
export const TradeInContext = createContext<TradeInParent>({});
