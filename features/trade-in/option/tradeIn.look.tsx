/*
 * Sets up the states of the trade-in flow that are to be looked at, each by walking there from the
 * bench page as a customer would. scenesOf builds the same six for either generation, and the
 * default export lists them flat, the classic ones under a prefix, with one more for the rows
 * after a finished trade-in.
 */
import type { Scenes } from "@quarvel/testing/screens";
import { openPage } from "./bench";

const LUMO_10 = { name: "Lumo 10", storageGb: 128 };
/**
 * These IMEIs lead to different pages: the first to a phone that has a price, the second to one
 * that the partner prices later.
 */
const KESTREL = "004402110000068";
const TRAIL = "004402110000084";

type Generation = "full screen" | "classic";

/**
 * Without an IMEI the field stays empty, which is where the way through the lists begins.
 */
async function openImei(generation: Generation, imei?: string) {
  const app = await openPage({ generation });
  await app.getByText("Trade in a phone").click();
  if (imei) await app.getByLabelText("IMEI", { exact: true }).fill(imei);
  return app;
}

async function openConditions(generation: Generation, partner?: { answers: "never" }) {
  const app = await openPage({ generation, inHand: LUMO_10, partner });
  await app.getByText("Trade in a Lumo 10").click();
  return app;
}

const scenesOf = (generation: Generation) => ({
  imei: () => openImei(generation, KESTREL),
  async brands() {
    const app = await openImei(generation);
    await app.getByText("Choose from a list").click();
    await app.getByText("Kestrel").click();
  },
  conditions: () => openConditions(generation),
  async questions() {
    const app = await openConditions(generation);
    await app.getByText("No, not all").click();
    await app.getByRole("switch", { name: /screen/ }).click();
    // A click waits for its target, so the scene doesn't end before the price for a phone with a
    // faulty screen has come.
    await app.getByText("$240").click();
  },
  async notPriced() {
    const app = await openImei(generation, TRAIL);
    await app.getByText("Next", { exact: true }).click();
    await app.getByText("Check your phone").click();
  },
  async failed() {
    // The partner never answers here, so the scene ends with the message about a missing price.
    const app = await openConditions(generation, { answers: "never" });
    await app.getByText("No, not all").click();
    await app.getByRole("switch", { name: /screen/ }).click();
    // Hovering brings the way on into view without taking it.
    await app.getByText("Go on without a trade-in").hover();
  },
});

const full = scenesOf("full screen");
const classic = scenesOf("classic");

export default {
  // Answers yes to everything, which closes the flow, and then brings the terms under the rows
  // into view.
  async rows() {
    const app = await openConditions("full screen");
    await app.getByText("Yes, all of it").click();
    await app.getByText("Trade-in details").hover();
  },
  imei: full.imei,
  brands: full.brands,
  conditions: full.conditions,
  questions: full.questions,
  notPriced: full.notPriced,
  failed: full.failed,
  classicImei: classic.imei,
  classicBrands: classic.brands,
  classicConditions: classic.conditions,
  classicQuestions: classic.questions,
  classicNotPriced: classic.notPriced,
  classicFailed: classic.failed,
} satisfies Scenes;
