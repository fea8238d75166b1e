/*
 * Renders the offers page in three scenes that differ by line number, with one default customer
 * unless a scene names another.
 */
import { renderScreen, type Scenes } from "@quarvel/testing/screens";

const offers = (lineNumber: string, customer = "jane") =>
  renderScreen("DeviceTrevantOffersPage", {
    customer,
    params: { lineNumber, modalHeader: "Upgrade options" },
  });

export default {
  reached: () => offers("5550100142"),
  ahead: () => offers("5550100191", "cole"),
  paidOff: () => offers("5550100143"),
} satisfies Scenes;
