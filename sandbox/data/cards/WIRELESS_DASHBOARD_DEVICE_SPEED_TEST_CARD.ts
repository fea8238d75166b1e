/*
 * Re-exports the wireless speed test card, type-checked against the card type.
 */
import type { Card } from "../../frame/pages";
import { wirelessSpeedCard } from "../speed-test/cards";

export default wirelessSpeedCard satisfies Card;
