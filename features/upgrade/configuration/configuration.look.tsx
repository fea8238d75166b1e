/*
 * Brings the page into the states to be looked at: as it opens, with a sold-out color, waiting for
 * details, with protection chosen and with the details unfolded. Each scene renders anew for the
 * same sample line.
 */
import { holdRequests, renderScreen, type Scenes } from "@quarvel/testing/screens";
import { theo } from "./sampleLine";

const open = () => renderScreen("ChooseNewDevice", { flagSet: "legacy", ...theo });

export default {
  phone: open,
  soldOut: async () => {
    const app = await open();
    await app.getByRole("radio", { name: /Lumo 11 From/ }).click();
    await app.getByRole("radio", { name: "Lilac" }).click();
  },
  awaited: async () => {
    const app = await open();
    // Held before the press, which is what sends the request.
    holdRequests("get-device-details-info");
    await app.getByRole("radio", { name: /Lumo 11 From/ }).click();
  },
  extras: async () => {
    const app = await open();
    await app.getByRole("radio", { name: /Protection Plus.*18/ }).click();
    app.getByText("Protect your phone").element().scrollIntoView({ block: "start" });
  },
  details: async () => {
    const app = await open();
    await app.getByRole("link", { name: "View device details" }).click();
    await app.getByText("Features and specifications").click();
  },
} satisfies Scenes;
