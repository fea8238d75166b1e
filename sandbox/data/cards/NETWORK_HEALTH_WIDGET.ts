/*
 * Links to the network health page for customers with something to measure.
 */
import { speaking } from "../../frame/language";
import type { Card } from "../../frame/pages";
import { linkClick } from "../services/reports";

const card: Card = (call) => {
  // One active account is enough; with none, the widget is left out.
  if (!call.customer.accounts.some(({ status }) => status === "active")) return undefined;
  return {
    data: {
      title: speaking(call)("Network health", "Estado de la red"),
      analytics: { linkClick: linkClick("Network_Health", "/myquarvelapp/virtual/networkhealth") },
    },
  };
};

export default card;
