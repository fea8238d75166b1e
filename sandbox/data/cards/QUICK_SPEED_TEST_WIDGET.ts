import type { Card } from "../../frame/pages";
import { reportsOf } from "../home/cardLink";
import { allLinesOf, lineState } from "../wireless/lines";

const analytics = reportsOf(
  "QUICK_SPEED_TEST_WIDGET",
  "Run_Speed_Test",
  "/myquarvelapp/virtual/speedtest/device",
);

/** The phone measures the rest. The page builder reads the fields themselves, skeleton pages their `data`. */
const card: Card = (call) =>
  allLinesOf(call).some((line) => lineState(call, line) === "active")
    ? { analytics, data: { analytics } }
    : undefined;

export default card;
