/*
 * Runs the home page, its cards and the greeting hook in a rendered app, with back-end replies
 * replaced through faults. Tests go by what a customer can see or press, and look into storage,
 * the store or the walkthrough manager where the screen can't tell. Since content arrives
 * asynchronously, most checks poll until they hold, so the order of steps within a test matters.
 */
import { API_ROUTES } from "@quarvel/core/config/routes";
import { storage } from "@quarvel/core/storage";
import { getAppSelector } from "@quarvel/core/store";
import { selectLast31Days } from "@quarvel/features/home-network/usage-data";
import { refetchSkeletonPageCards } from "@quarvel/frame/pages/skeleton-page/api";
import { walkthroughManager } from "@quarvel/frame/prompts/walkthrough";
import { renderCard, renderInApp, renderScreen, type Situation } from "@quarvel/testing/screens";
import { Text } from "react-native";
import { expect, it } from "vitest";
import { useCyclingText } from "./welcome/useCyclingText";

const jane = { customer: "jane", flagSet: "new" } satisfies Situation;
const { feed, dismissCard } = API_ROUTES.SKELETON_PAGE;

const GREETINGS = ["One", "Two", "Three"].map((message) => ({ message }));

/**
 * Stands in for the welcome card with a short interval of 150 ms. Messages are given as plain
 * strings and wrapped here, since the hook takes Greeting objects.
 */
function Cycling({ messages = [], seen }: { messages?: string[]; seen: Set<string | undefined> }) {
  const shown = useCyclingText(150, GREETINGS, new Set(messages.map((message) => ({ message }))));
  // Recorded while rendering, so that a greeting gone before the next poll still counts. The Set
  // keeps the order of arrival and swallows repeats from further renders.
  if (shown) seen.add(shown.message);
  return <Text>{shown?.message}</Text>;
}

it.each([
  { when: "all in turn on a first visit", shows: ["One", "Two", "Three"] },
  { when: "only the last on a later visit", wasHere: true, shows: ["Three"] },
  { when: "the newest welcome message instead", messages: ["Old", "New"], shows: ["New"] },
])("of the greetings shows $when", async ({ wasHere, messages, shows }) => {
  const seen = new Set<string>();
  // Has to be stored before the hook reads it. A case without wasHere stores true, a first visit;
  // wasHere: true stores false.
  const prepare = () => storage.set("firstTimeInDynamicHome_004417285", !wasHere);
  await renderInApp(<Cycling seen={seen} messages={messages} />, { ...jane, prepare });
  // Compares the whole history: had "One" flashed up on a later visit, the Set would keep it and
  // never equal ["Three"].
  await expect.poll(() => [...seen]).toEqual(shows);
  // The visit is marked as used in all three cases, even where a welcome message hid the
  // greetings.
  expect(await storage.getBoolean("firstTimeInDynamicHome_004417285")).toBe(false);
});

it("runs the tour to its end, then slides the intro card aside", async () => {
  const app = await renderScreen("MainPage", jane);
  const intro = app.getByText("Take a quick tour");
  await intro.click();
  // Measured afresh at each poll, as the card moves during the hint.
  const left = () => intro.element().getBoundingClientRect().left;
  const resting = left();
  // Three stops have a Next button; the fourth and last closes with "Got it", which completes the
  // journey and so triggers the hint.
  for (const title of ["Your new home", "Picked for you", "Always at hand"]) {
    await expect.element(app.getByText(title)).toBeVisible();
    await app.getByLabelText(title).getByRole("button", { name: "Next" }).click();
  }
  await app.getByRole("button", { name: "Got it" }).click();
  // First more than 20 pixels to the left, then back at rest. Without this first check the second
  // would pass before the card had moved at all.
  await expect.poll(left).toBeLessThan(resting - 20);
  await expect.poll(left).toBeCloseTo(resting);
});

it("does not leave a tour that was under way to the next customer", async () => {
  const app = await renderScreen("MainPage", jane);
  await app.getByText("Take a quick tour").click();
  await expect.element(app.getByText("Your new home")).toBeVisible();
  // Signing out in mid-tour is the point: the walkthrough manager is imported as one shared
  // object, so its progress could outlive the customer.
  await app.signOut();
  await app.signIn("ravi");
  await expect.element(app.getByRole("heading", { name: /Ravi/ })).toBeVisible();
  expect(walkthroughManager.getCurrentTooltip().journeyStatus).toBe("NOT_STARTED");
});

it("offers another try when the page fails", async () => {
  const app = await renderScreen("MainPage", {
    ...jane,
    faults: [{ route: `GET ${feed}/v2/page`, status: 404 }],
  });
  await expect.element(app.getByRole("button", { name: "Try again" })).toBeVisible();
  // Called with no faults before the retry, so that the same request can now succeed.
  await app.haveFaults();
  await app.getByRole("button", { name: "Try again" }).click();
  await expect.element(app.getByText("Take a quick tour")).toBeVisible();
});

it("a dismissed card stays away though the back end goes on sending it", async () => {
  // The dismissal request itself fails here, yet the card has to stay hidden.
  const faults = [{ route: `POST ${dismissCard}`, status: 404 }];
  const app = await renderCard("NOTIFICATION_LOW_PRIORITY_CARDS", { ...jane, faults });
  const dismiss = app.getByRole("button", { name: /^Dismiss/ });
  await dismiss.click();
  await expect.element(app.getByText("You won’t see that card again.", { exact: false })).toBeVisible();

  // Fetches the lists again, so the card's absence can't come from the old list merely lacking it.
  await refetchSkeletonPageCards();
  await expect.element(dismiss).not.toBeInTheDocument();
});

it("leads on from an update, and puts away that one alone", async () => {
  // Both updates share name and subtitle, so the title alone tells their ids apart. An id built
  // from the name would put both away.
  const update = (title: string) => ({
    name: "NOTIFICATION_CARDS",
    title,
    subtitle: "See how",
    destLink: "/deals",
  });
  const body = { cards: [update("Faster Wi-Fi"), update("A new phone")] };
  const app = await renderCard("NOTIFICATION_CARDS", {
    ...jane,
    faults: [{ route: `GET ${feed}/cards*`, body }],
  });
  await app.getByRole("button", { name: "Dismiss Faster Wi-Fi" }).click();
  await expect.element(app.getByText("Faster Wi-Fi")).not.toBeInTheDocument();
  // Pressed after the dismissal, which shows that the remaining card still works and not just that
  // it is drawn.
  await app.getByText("A new phone").click();
  await expect.poll(() => app.links()[0]?.url).toBe("/deals");
});

it("expands one bubble at a time", async () => {
  const app = await renderCard("WLS_DATA_USAGE_WIDGET", jane);
  const bubble = (name: RegExp) => app.getByRole("button", { name });
  await bubble(/^Hotspot/).click();
  await expect.element(app.getByText("of 60 GB in your plan")).toBeVisible();
  // Opening Texts must close Hotspot; pressing Texts again closes it too and brings "Mobile data"
  // back.
  await bubble(/^Texts/).click();
  await expect.element(bubble(/^Hotspot/)).toHaveAttribute("aria-expanded", "false");
  await bubble(/^Texts/).click();
  await expect.element(app.getByText("Mobile data")).toBeVisible();
});

it("lets the chart's lines and its rows select each other", async () => {
  const app = await renderCard("CELLULAR_DATA_USAGE_WIDGET", jane);
  const chart = app.getByRole("img", { name: /Today/ });
  const tablet = app.getByRole("radio", { name: /^Tablet/ });
  // A point within the chart, in pixels from its top left corner, that lies on the tablet's line.
  // It depends on the drawn size and on this customer's data.
  const onTheBottomLine = { position: { x: 180, y: 149 } };

  await app.getByRole("radio", { name: /^Theo/ }).click();
  await expect.element(chart).toHaveAccessibleName(/^Theo:/);

  await chart.click(onTheBottomLine);
  await expect.element(tablet).toBeChecked();
  // Looked up inside the chart, because the row beside it reads "Tablet" as well.
  await expect.element(chart.getByText("Tablet")).toBeVisible();

  // The top edge is away from the line: the label goes, but the tablet stays selected, as the
  // chart's name shows.
  await chart.click({ position: { x: 180, y: 0 } });
  await expect.element(chart.getByText("Tablet")).not.toBeInTheDocument();
  await expect.element(chart).toHaveAccessibleName(/^Tablet:/);
});

it("keeps the home's month for the usage pages until the customer leaves", async () => {
  const app = await renderCard("INTERNET_DATA_USAGE_WIDGET", jane);
  const month = () => getAppSelector((state) => selectLast31Days(state, "318820417"));
  // The card fills the store by itself; the test only waits for all 32 entries.
  await expect.poll(() => month()?.home).toHaveLength(32);
  const day = month()?.home[0];
  // Download and upload must add up to the adjusted value. A missing day gives 0 / 0, which is NaN
  // and fails, so the fallbacks can't make this pass.
  expect(((day?.downloadValue ?? 0) + (day?.uploadValue ?? 0)) / (day?.adjustedValue ?? 0)).toBeCloseTo(1);

  await app.signOut();
  // Read at once, without polling: the month must be gone by the time signOut resolves.
  expect(month()).toBeUndefined();
});

it("says so when a gateway reports no usage", async () => {
  const name = "INTERNET_DATA_USAGE_WIDGET";
  // A well-formed reply with empty lists, unlike a failed request, must lead to the message about
  // no usage.
  const body = { cards: [{ name, data: { graph: { byHouse: [], byDevice: {} } } }] };
  const app = await renderCard(name, { ...jane, faults: [{ route: `GET ${feed}/cards*`, body }] });
  await expect.element(app.getByText("There’s no usage to show yet.", { exact: false })).toBeVisible();
});
