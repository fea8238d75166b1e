/*
 * Opens the newer plan page for one customer with one fixed phone, chooses the same plan in both
 * scenes, and scrolls to a different part of the page in each.
 */
import { renderScreen, type Scenes } from "@quarvel/testing/screens";

const phone = {
  losgID: "1",
  planGroupId: "unlimited",
  monthlyPrice: 35.1,
  todayPrice: 0,
  manufacturer: "Lumo",
  model: "Lumo 12",
  selectedColor: { name: "Harbor" },
  selectedCapacity: "256 GB",
};

export default {
  newer: async () => {
    const app = await renderScreen("WirelessPlanPageFS", { customer: "jane", params: phone });
    await app.getByText("Unlimited Extra").click();
    app.getByText("Unlimited Extra").element().scrollIntoView();
  },
  newerLower: async () => {
    const app = await renderScreen("WirelessPlanPageFS", { customer: "jane", params: phone });
    await app.getByText("Unlimited Extra").click();
    // With `block: "end"` the row comes to the lower edge, which leaves what stands above it in
    // sight.
    app.getByText("Add Strivo").element().scrollIntoView({ block: "end" });
  },
} satisfies Scenes;
