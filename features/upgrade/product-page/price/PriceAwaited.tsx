import { PriceBar } from "@quarvel/features/buying/pieces";
import { text } from "../texts";
import { tell } from "./obstacles";

/** Stands in the price's place until it is there, and for as long as it can't be loaded. */
export const PriceAwaited = () => (
  <PriceBar
    monthlyPrice="—"
    buttonLabel={text("upgradePage.continue")}
    isIncomplete
    onPress={() => tell("noPrice")}
  />
);
