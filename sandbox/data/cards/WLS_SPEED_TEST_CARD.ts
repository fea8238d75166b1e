/*
 * Wraps the result of wirelessSpeedCard in the nested card field that WirelessSpeedTestCardData
 * asks for.
 */
import type { WirelessSpeedTestCardData } from "@quarvel/features/speed-test/names";
import type { Card } from "../../frame/pages";
import { wirelessSpeedCard } from "../speed-test/cards";

const card: Card = (call): { data: WirelessSpeedTestCardData } => ({
  data: { card: wirelessSpeedCard(call) },
});

export default card;
