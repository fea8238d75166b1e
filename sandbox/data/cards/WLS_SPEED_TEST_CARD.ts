import type { WirelessSpeedTestCardData } from "@quarvel/features/speed-test/names";
import type { Card } from "../../frame/pages";
import { wirelessSpeedCard } from "../speed-test/cards";

const card: Card = (call): WirelessSpeedTestCardData => ({
  card: wirelessSpeedCard(call),
  ban: call.account.ban,
  ctn: call.line?.ctn,
});

export default card;
