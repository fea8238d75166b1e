/*
 * Supplies only the reports of the coverage map card, the same for every call.
 */
import type { Card } from "../../frame/pages";
import { reportsOf } from "../home/cardLink";

const { impressionView, linkClick } = reportsOf(
  "Network Map Card",
  "Coverage map",
  "/myquarvelapp/virtual/networkmap/coverage/details",
);

/**
 * The click report goes out under the name impressionClick.
 */
const card: Card = () => ({ analytics: { impressionView, impressionClick: linkClick } });

export default card;
