import { tellPhoneObstacle } from "@quarvel/features/buying/obstacles";
import { text } from "../texts";
import { NO_PRICE, PriceBar } from "./PriceBar";

/** Stands in a phone's price's place until it is there, and for as long as it can't be loaded. */
export const PriceAwaited = () => (
  <PriceBar
    monthlyPrice={NO_PRICE}
    buttonLabel={text("buyingPieces.continue")}
    isIncomplete
    onPress={() => tellPhoneObstacle("noPrice")}
  />
);
