/*
 * Runs the outage screens as a customer sees them, with faults set on the outage-details route or
 * the household's outage switched off. The cases cover recovery after failures, an answer with few
 * fields, and an outage that is over on arrival or ends later.
 */
import { comeBackAfter, renderScreen } from "@quarvel/testing/screens";
import { expect, it } from "vitest";

it("offers a retry at the first failure and none at the second, and recovers from the sheet", async () => {
  // An empty object counts as a failure despite status 200. Two faults spoil the first load and
  // the first retry, so the second retry gets a proper answer.
  const faults = [{ route: "GET */outage-details", status: 200, body: "{}", times: 2 }];
  const app = await renderScreen("OutageDetails", { customer: "otto", faults });
  await expect.element(app.getByText("There are no available details")).toBeVisible();
  // More than one "Try again" may be present here, so the last is taken. After the second failure
  // exactly one is left, and a plain click will do.
  await app.getByText("Try again").last().click();
  await expect.element(app.getByText(/Hmm... Something went wrong on our end/)).toBeVisible();
  await expect.poll(() => app.getByText("Try again").elements()).toHaveLength(1);
  await app.getByRole("button", { name: "Try again" }).click();
  await expect.element(app.getByText("Crew on site")).toBeVisible();
});

it.each(["OutageDetails", "OutageMap"] as const)(
  "%s tells of an outage of which little is known",
  async (screen) => {
    // No title or description of the outage is sent, so the expected heading has to come from the
    // app's own texts.
    const ibCard = {
      offer: { title: "Backup", description: "Stay online", linkData: { label: "Learn more" } },
    };
    const faults = [{ route: "GET */outage-details", body: { ibCard } }];
    const app = await renderScreen(screen, { customer: "otto", faults });
    await expect.element(app.getByRole("heading", { name: "There's an outage in your area" })).toBeVisible();
    // The details screen shows the label sent with the card, whereas the map view falls back on
    // its own texts, as no `offerCard` came.
    const waysOn = { OutageDetails: ["Learn more"], OutageMap: ["See backup", "How to turn it on"] };
    for (const name of waysOn[screen]) await expect.element(app.getByText(name)).toBeVisible();
  },
);

it("takes the card's area off the map when the outage turns out to be over", async () => {
  const app = await renderScreen("OutageDetails", {
    customer: "otto",
    params: { outageArea: { locationDetails: { latitude: 30.2, longitude: -97.7 } } },
    prepare: (world) => world.control("household", { outage: "none" }),
  });
  await expect.element(app.getByText("No outage in your area")).toBeVisible();
  // The headline above proves that the answer has arrived; until then the card's area is meant to
  // be on the map.
  expect(app.getByTestId("outage-details-map").query()).toBeNull();
});

it("an outage that has ended meanwhile is over when the customer comes back to the app", async () => {
  const app = await renderScreen("OutageDetails", { customer: "otto" });
  await expect.element(app.getByText("Crew on site")).toBeVisible();
  await app.control("household", { outage: "none" });
  // The outage has ended without the open screen being told, and coming back is what brings the
  // new answer.
  comeBackAfter(20);
  await expect.element(app.getByText("No outage in your area")).toBeVisible();
});
