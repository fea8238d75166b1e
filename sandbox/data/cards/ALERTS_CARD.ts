import type { Card } from "../../frame/pages";
import { alertsOf } from "../home/alerts";
import { contentOf } from "../home/cardLink";

/** It is there without alerts too: one may come while the page is open. */
const card: Card = (call) => ({
  alerts: alertsOf(call),
  analytics: { impressionView: contentOf("ALERTS_CARD", "Alerts") },
});

export default card;
