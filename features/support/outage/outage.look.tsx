/*
 * Scenes of the outage screens for one customer: the sheet raised, the sheet lowered, and the map
 * view.
 */
import { renderScreen, type Scenes } from "@quarvel/testing/screens";

const otto = { customer: "otto" } as const;

export default {
  sheet: () => renderScreen("OutageDetails", otto),
  async lowered() {
    const app = await renderScreen("OutageDetails", otto);
    await app.getByRole("button", { name: "Show the map" }).click();
  },
  mapView: () => renderScreen("OutageMap", otto),
} satisfies Scenes;
