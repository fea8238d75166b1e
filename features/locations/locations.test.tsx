/*
 * Runs the card, the sheets and the map in a rendered app and checks both what is on the screen
 * and what was sent. Tests set who shares through control, bring about failures with faults, press
 * elements by their accessible names and read the requests from the journal. An empty haveFaults()
 * lifts the faults before another try.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import {
  type Bench,
  comeBackAfter,
  holdRequests,
  renderCard,
  renderInApp,
  renderScreen,
  type Situation,
  untilQuiet,
} from "@quarvel/testing/screens";
import { Button } from "@quarvel/ui/design-system/button";
import { useState } from "react";
import { expect, it, vi } from "vitest";
import LocationCard from "./card/LocationCard";
import { handleResponseData } from "./state";

/**
 * Comparisons of ctns depend on order: a choice names the saved lines first and newly switched
 * ones after them.
 */
const [JANE, THEO, TABLET] = ["5550100142", "5550100143", "5550100144"];
const CARD = "ACTIVITY_FAMILY_LOCATION_CARD";
const SAVE = "POST */location-sharing";
const LOAD = "GET */device-locations";

/**
 * Exact, because "Close" would otherwise also match "Close without saving".
 */
const button = (app: Bench, name: string | RegExp) => app.getByRole("button", { name, exact: true });
const toggle = (app: Bench, name: string) => app.getByRole("switch", { name: `Toggle Device, ${name}` });
/**
 * Looks inside the map alone, so an entry for the same device in the list doesn't pass for a
 * marker.
 */
const marker = (app: Bench, name: string) =>
  app.getByRole("application").getByRole("button", { name, exact: true });

/**
 * The situation is spread last: a test that passes its own prepare replaces this one, and the ctns
 * with it.
 */
const openMap = (ctns: string[], situation?: Situation) =>
  renderScreen("ActivityLocationExpanded", {
    customer: "jane",
    prepare: (world) => world.control("location-sharing", { ctns }),
    ...situation,
  });

async function chooseDevices(situation?: Situation) {
  const app = await renderCard(CARD, { customer: "jane", ...situation });
  await button(app, "Enable location sharing").click();
  await button(app, "Get started").click();
  return app;
}

// One fault is an error status, the other a body that can't be read as an answer. Both must count
// as not saved.
it.each([{ status: 503 }, { body: "<html>" }])(
  "keeps the chosen devices and shares nothing when saving meets %o",
  async (fault) => {
    const app = await chooseDevices({ faults: [{ route: SAVE, ...fault }] });
    await toggle(app, "Theo").click();
    await button(app, "Share locations").click();
    await expect.element(app.getByText("We couldn’t save your choice")).toBeVisible();
    await expect.element(toggle(app, "Theo")).toBeChecked();

    await app.haveFaults();
    // Theo isn't chosen again: the toggles outlive a failure, so a second press is enough.
    await button(app, "Share locations").click();
    await expect.element(button(app, "Open the map")).toBeVisible();
    expect((await app.journal("/location-sharing")).at(-1)?.body).toEqual({ ctns: [THEO] });
  },
);

it("says why the choice may not be saved", async () => {
  const app = await chooseDevices({ faults: [{ route: SAVE, status: 403 }] });
  await toggle(app, "Theo").click();
  await button(app, "Share locations").click();
  await expect.element(app.getByText(/^This isn't possible with your user ID/)).toBeVisible();
});

/** What the team has named itself. */
const without = ["isShared", "takesCalls", "labels"];

// The save takes effect though its answer is a 504, and the next reading lacks isShared. Sharing
// is then judged by place: all three devices have one, which matches the choice, so it counts as
// made.
it("takes a choice for saved when its answer was lost but the devices have places", async () => {
  const faults = [
    { route: SAVE, status: 504, arrives: true },
    { route: LOAD, without },
  ];
  const app = await chooseDevices({ faults });
  for (const name of ["Jane", "Theo", "Tablet"]) await toggle(app, name).click();
  await button(app, "Share locations").click();
  await button(app, "Open the map").click();
  await marker(app, "Theo").click();
  await expect.element(button(app, "Call")).toBeVisible();
  // A single request shows that the outcome was settled by looking, not by sending again.
  expect(await app.journal("/location-sharing")).toHaveLength(1);
});

// Van 2 has no place and isShared is withheld, so nothing tells whether it still shares. The
// outcome stays open, and the message must say "may not" instead of claiming either result.
it("doesn't say that a phone has stopped sharing because it can't be found", async () => {
  const [MARA, VAN] = ["5550100181", "5550100184"];
  const app = await openMap([MARA, VAN], { customer: "studio" });
  await button(app, "Location settings").click();
  await toggle(app, "Van 2").click();
  await app.haveFaults({ route: SAVE, status: 504 }, { route: LOAD, without });
  await button(app, "Save").click();
  await expect.element(app.getByText("Your choice may not have been saved")).toBeVisible();

  await app.haveFaults();
  await button(app, "Save").click();
  await expect
    .poll(async () => (await app.journal("/location-sharing")).at(-1)?.body)
    .toEqual({ ctns: [MARA] });
});

it("drops the choice on the way back, and when the customer closes without saving", async () => {
  const app = await chooseDevices();
  await toggle(app, "Theo").click();
  await button(app, "Back").click();
  await button(app, "Get started").click();
  await expect.element(toggle(app, "Theo")).not.toBeChecked();
  await expect.element(button(app, "Share locations")).toBeDisabled();

  await toggle(app, "Theo").click();
  await button(app, "Close").click();
  await button(app, "Close without saving").click();
  // The sheet must be gone before it is opened again, since the choice is reset only once it has
  // been hidden.
  await expect.element(app.getByText("Choose devices")).not.toBeInTheDocument();
  await button(app, "Enable location sharing").click();
  await button(app, "Get started").click();
  await expect.element(toggle(app, "Theo")).not.toBeChecked();
  expect(await app.journal("/location-sharing")).toEqual([]);
});

it("shows a customer without lines their home, and why there is nobody to locate", async () => {
  const app = await renderCard(CARD, { customer: "ravi" });
  await expect
    .element(app.getByText("Add Quarvel Wireless to see your family’s phones on a map."))
    .toBeVisible();
  await expect.element(app.getByRole("img", { name: "Your Bill Address" })).toBeVisible();
  await button(app, "Learn about device locations").click();
  await expect.element(app.getByText("No devices to locate")).toBeVisible();
});

it("parts a cluster, and offers each device what can be done with it", async () => {
  // Replaced so that no window opens; the test reads the address from the last call.
  const opened = vi.spyOn(window, "open").mockReturnValue(null);
  const app = await openMap([TABLET, THEO, JANE]);
  // A cluster's marker is named after the devices in it. Pressing it zooms in until Tablet has a
  // marker of its own.
  await marker(app, "Jane, Tablet: zoom in").click();
  await marker(app, "Tablet").click();
  await button(app, "Directions").click();
  await expect
    .poll(() => opened.mock.lastCall?.[0])
    .toMatch(/\/maps\/search\/\?api=1&query=30\.\d+,-97\.\d+$/);
  await expect.element(button(app, "Call")).not.toBeInTheDocument();

  await button(app, "Devices").click();
  // Both 3 and 4 minutes are accepted, as a minute can pass during the run.
  await button(app, /^Theo ?2200 Bluebonnet Lane, Austin • [34]\smin\sago/).click();
  await expect.element(button(app, "Call")).toBeVisible();
  await expect.element(app.getByRole("img", { name: "Battery at 18%" })).toBeVisible();
  await button(app, "Get Tovrin").click();
  await expect.poll(() => opened.mock.lastCall?.[0]).toMatch(/\/apps\/tovrin$/);

  // Pressing the marker of the device whose details are open closes them, so Call disappears.
  await marker(app, "Theo").click();
  await expect.element(button(app, "Call")).not.toBeInTheDocument();
});

// Van 2 is suspended but shares at first, so its toggle can be switched off. Once that is saved,
// isLocked holds and the toggle is disabled.
it("lists a device that cannot be found without a marker, and lets a suspended line stop but not begin", async () => {
  const app = await openMap(["5550100181", "5550100184"], { customer: "studio" });
  await expect.element(button(app, /^Van 2 ?Location not available/)).toBeVisible();
  await expect.element(marker(app, "Mara")).toBeVisible();
  await expect.element(marker(app, "Van 2")).not.toBeInTheDocument();

  await button(app, "Location settings").click();
  await toggle(app, "Van 2").click();
  await button(app, "Save").click();
  // Waits for the sheet to close, so that opening it again shows the saved state.
  await expect.element(toggle(app, "Van 2")).not.toBeInTheDocument();
  await button(app, "Location settings").click();
  await expect.element(toggle(app, "Van 2")).toBeDisabled();
});

// Six presses give five reports, because the toggle isn't reported. Close_X leads to the popup
// only since the toggle made a change. Destinations are compared by the last part of their path.
it("reports each press on the map with the page that it leads to", async () => {
  const clicks = vi.spyOn(AnalyticsManager, "sendRNLinkClick");
  const app = await openMap([JANE, THEO]);
  await marker(app, "Theo").click();
  await button(app, "Show this phone").click();
  await button(app, "Location settings").click();
  await toggle(app, "Theo").click();
  await button(app, "Close").click();
  await button(app, "Close without saving").click();
  await expect.element(app.getByRole("dialog")).not.toBeInTheDocument();

  expect(
    clicks.mock.calls.map(([click]) => `${click?.linkName}: ${click?.linkDestinationUrl?.split("/").at(-1)}`),
  ).toEqual([
    "device_marker_1: locations",
    "Arrow: locations",
    "Settings: settings",
    "Close_X: unsaved",
    "Close without saving: locations",
  ]);
});

it("the map shows where the phones are when the customer comes back to the app", async () => {
  const app = await openMap([JANE]);
  await expect.element(marker(app, "Jane")).toBeVisible();
  // Changes what the server says behind the app's back; only a new reading on the return can bring
  // Theo's marker.
  await app.control("location-sharing", { ctns: [THEO] });
  comeBackAfter(20);
  await expect.element(marker(app, "Theo")).toBeVisible();
});

// The save waits for the reading under way and then builds its list from the newest devices: Theo
// from that reading, plus the touched Tablet. Built from the devices on the screen, it would name
// Jane and switch her on again.
it("leaves a phone off the map that was switched off elsewhere, whatever else is saved meanwhile", async () => {
  const app = await openMap([JANE, THEO]);
  await expect.element(marker(app, "Theo")).toBeVisible();
  await app.control("location-sharing", { ctns: [THEO] });
  // Must come before the return to the app, or the reading could finish before Save is pressed.
  const letThrough = holdRequests("device-locations");
  comeBackAfter(20);
  await button(app, "Location settings").click();
  await toggle(app, "Tablet").click();
  const save = button(app, "Save");
  await expect.element(save).toBeEnabled();
  // At once: a save waits five seconds for what is being read, which a busy machine can let pass in between.
  (save.element() as HTMLElement).click();
  letThrough();
  await expect
    .poll(async () => (await app.journal("/location-sharing")).at(-1)?.body)
    .toEqual({ ctns: [THEO, TABLET] });
});

it("turns on no phone that was switched off elsewhere, also where that made a first save fail", async () => {
  const app = await openMap([JANE, THEO]);
  await button(app, "Location settings").click();
  await toggle(app, "Tablet").click();
  await app.control("location-sharing", { ctns: [THEO] });
  // Fails once only. By the second press Jane is no longer among the stored devices, so Tablet
  // joins Theo alone.
  await app.haveFaults({ route: SAVE, status: 409, times: 1 });
  await button(app, "Save").click();
  await expect.element(app.getByText(/Take another look/)).toBeVisible();
  await button(app, "Save").click();
  await expect
    .poll(async () => (await app.journal("/location-sharing")).at(-1)?.body)
    .toEqual({ ctns: [THEO, TABLET] });
});

// Forces an awkward order: a reading begins during the save, is answered before the save reaches
// the server, and arrives after the save is done. Its turn is then no higher than the last one
// stored, so load drops it.
it("shows no phone that was just switched off, though older positions come after the save", async () => {
  const app = await openMap([JANE, THEO]);
  await button(app, "Location settings").click();
  await toggle(app, "Theo").click();

  // Kept from before the spy, since calling globalThis.fetch inside the mock would call the mock
  // again.
  const { fetch } = globalThis;
  const isRead = Promise.withResolvers<void>();
  const isSaved = Promise.withResolvers<void>();
  let hasRead = false;
  vi.spyOn(globalThis, "fetch").mockImplementation(async (url, init) => {
    const isFirstReading = String(url).includes("device-locations") && !hasRead;
    // Set before anything is awaited, so a later reading isn't held back as well.
    if (isFirstReading) hasRead = true;
    if (String(url).includes("location-sharing")) {
      comeBackAfter(20);
      // Holds the save until the reading has its answer, which makes sure that the answer still
      // has Theo sharing.
      await isRead.promise;
    }
    const answer = await fetch(url, init);
    if (isFirstReading) {
      isRead.resolve();
      await isSaved.promise;
    }
    return answer;
  });
  await button(app, "Save").click();
  await expect.element(marker(app, "Theo")).not.toBeInTheDocument();
  isSaved.resolve();
  // Gives the late answer time to arrive; without this wait the last check could pass before there
  // was anything to ignore.
  await untilQuiet();
  await expect.element(marker(app, "Theo")).not.toBeInTheDocument();
});

// With the lag, readings after the save still tell of Theo as sharing. The confirmed choice is
// laid over them before they are stored, so his marker stays away and the next save names Jane and
// Tablet without him.
it("doesn't share a phone again that was just switched off, though the carrier still answers as before", async () => {
  const app = await openMap([JANE, THEO]);
  await app.control("lag", { seconds: 60 });
  await button(app, "Location settings").click();
  await toggle(app, "Theo").click();
  await button(app, "Save").click();
  await expect.element(marker(app, "Theo")).not.toBeInTheDocument();

  comeBackAfter(1);
  await untilQuiet();
  await expect.element(marker(app, "Theo")).not.toBeInTheDocument();
  await button(app, "Location settings").click();
  await toggle(app, "Tablet").click();
  await button(app, "Save").click();
  await expect
    .poll(async () => (await app.journal("/location-sharing")).at(-1)?.body)
    .toEqual({ ctns: [JANE, TABLET] });
});

it("offers another try when the positions do not load", async () => {
  // The body arrives but has the wrong shape: metadata is no record, and the one device is null.
  // isLocationAnswer refuses it, so this counts as a failed reading.
  const app = await openMap([THEO], { faults: [{ route: LOAD, body: { devices: [null], metadata: 1 } }] });
  await expect.element(app.getByText("We can’t update the locations right now")).toBeVisible();
  await app.haveFaults();
  await app.getByText("Try again").click();
  await expect.element(marker(app, "Theo")).toBeVisible();
});

// A new key makes React mount the card afresh with the same data, in which consent is still false.
// The store has newer word by then, and that must win, or the card would offer to enable sharing
// again.
it("keeps a saved choice when the card is drawn again with its data from before", async () => {
  const data = { metadata: { isAccountConsent: false } };
  function Page() {
    const [drawing, setDrawing] = useState(1);
    return (
      <>
        <LocationCard key={drawing} name="" data={data} />
        <Button label="Draw again" onPress={() => setDrawing(drawing + 1)} />
      </>
    );
  }
  const app = await renderInApp(<Page />, { customer: "jane" });
  await expect.element(button(app, "Enable location sharing")).toBeVisible();
  // Puts the consent straight into the store, without a request.
  handleResponseData({ metadata: { isAccountConsent: true } });
  await button(app, "Draw again").click();
  await expect.element(button(app, "Open the map")).toBeVisible();
});
