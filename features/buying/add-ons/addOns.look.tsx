/*
 * Brings the newer and the older add-ons page into states to look at, each with a scene for its
 * upper and its lower part. They share one phone, and a scene presses an option before it scrolls.
 */
import { renderScreen, type Scenes } from "@quarvel/testing/screens";

const context = {
  losgId: "1",
  selectedSku: "6712A",
  manufacturer: "Lumo",
  model: "Lumo 12",
  selectedColor: { name: "Harbor" },
  selectedCapacity: "256 GB",
  pdpMonthlyPrice: 100.1,
  pdpOnetimePrice: 0,
};

/**
 * Opens as "AAL" unless told otherwise; `classic` alone asks for an upgrade.
 */
const open = (screen: "AddOnPage" | "WirelessAddOnsFSPage", flowType = "AAL") =>
  renderScreen(screen, { customer: "jane", params: { context: { ...context, flowType } } });

export default {
  newer: async () => {
    const app = await open("WirelessAddOnsFSPage");
    await app.getByText("Device Protection", { exact: true }).click();
  },
  newerLower: async () => {
    const app = await open("WirelessAddOnsFSPage");
    await app.getByText("Clear case").click();
    // Aligned with the lower edge, so that the accessories above it stay in view.
    app.getByText("No accessories").element().scrollIntoView({ block: "end" });
  },
  classic: () => open("AddOnPage", "UPGRADE"),
  classicLower: async () => {
    const app = await open("AddOnPage");
    await app.getByText("Clear case").click();
    app.getByRole("button", { name: "No thanks" }).element().scrollIntoView({ block: "end" });
  },
} satisfies Scenes;
