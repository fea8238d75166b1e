import { tellPhoneObstacle } from "@quarvel/features/buying/obstacles";
import { text } from "../texts";
import { NO_PRICE, PriceBar } from "./PriceBar";

/**
 * Stands in a phone's price's place until it is there, and for as long as it can't be loaded. No component of its own:
 * when the price comes, the button is still the same, with the focus and with a press that has begun.
 */
export const priceAwaited = () => (
  <PriceBar
    monthlyPrice={NO_PRICE}
    buttonLabel={text("buyingPieces.continue")}
    isIncomplete
    onPress={() => tellPhoneObstacle("notLoaded")}
  />
);
