/*
 * Tests the older home page through the rendered app, with the back end's answers changed by
 * faults. Most tests draw a single card with `card`; others render the whole page, or only the app
 * around nothing when the store or a request is what counts. Requests, opened links and
 * impressions are then read back to check what the screen alone cannot show.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { API_ROUTES } from "@quarvel/core/config";
import { network } from "@quarvel/core/network";
import { getAppDispatch, getAppSelector } from "@quarvel/core/store";
import { selectWelcomeCenter } from "@quarvel/features/account-overview/state";
import { realTimeUpdateService } from "@quarvel/frame/pages/real-time-updates";
import { getWelcomeCenterCards } from "@quarvel/frame/pages/skeleton-page/account-overview";
import {
  comeBackAfter,
  renderCard,
  renderInApp,
  renderScreen,
  type Situation,
} from "@quarvel/testing/screens";
import { expect, it, vi } from "vitest";
import announceWirelessLogin from "./announceWirelessLogin";

/**
 * `situation` is spread last, so a test can name another customer or add faults and keep the
 * remaining defaults.
 */
const card = (name: string, situation?: Situation) =>
  renderCard(name, { customer: "jane", flagSet: "legacy", page: "home-skeleton", ...situation });

it("a dismissed message stays away though the back end sends it again, and the rest are counted anew", async () => {
  // The dismissal itself fails with a 404, so the message can stay away only if the app remembers
  // it.
  const app = await card("welcomeCenterCard", { faults: [{ route: "POST */dismiss-card", status: 404 }] });
  await expect.element(app.getByRole("heading", { name: "Jane" })).toBeVisible();
  await app.getByRole("button", { name: /^Dismiss: Your technician/ }).click();
  await expect.element(app.getByText("1 of 2")).toBeVisible();

  await realTimeUpdateService.invokeRefresh("BILL_PAY_STATUS_CHANGED");
  // Waiting for the second request makes sure that the list checked below follows a reload, not
  // just the tap.
  await expect.poll(() => app.journal("/wccards")).toHaveLength(2);
  await expect.element(app.getByText("Updated just now")).toBeVisible();
  expect(app.getByText(/Your technician/).elements()).toEqual([]);
});

it("messages load anew when the customer comes back, and a dismissed one shows once it tells of something else", async () => {
  // "Lumo 10" gives both messages, as the slice starts at 0; any other phone starts at 1 and gives
  // the upgrade alone.
  const offer = (phone: string) => ({
    route: "GET */wccards",
    body: {
      wcCards: [
        { name: "PAST_DUE", message: "A payment is past due.", isDismissible: false },
        { name: "UPGRADE_READY", message: `Your ${phone} can be upgraded.` },
      ].slice(phone === "Lumo 10" ? 0 : 1),
    },
  });
  const app = await card("welcomeCenterCard", { faults: [offer("Lumo 10")] });
  await app.getByRole("button", { name: /^Dismiss: Your Lumo 10/ }).click();
  await expect.element(app.getByText("1 of 1")).toBeVisible();

  await app.haveFaults(offer("Lumo 11"));
  comeBackAfter(20);
  // The name is still UPGRADE_READY and only the text differs, so a dismissal remembered by name
  // alone would hide this message.
  await expect.element(app.getByText("Your Lumo 11 can be upgraded.")).toBeVisible();
  // The new answer takes the place of the old list; messages missing from it do not linger.
  await expect.element(app.getByText("A payment is past due.")).not.toBeInTheDocument();
});

it("a past-due bill cannot be dismissed", async () => {
  const app = await card("welcomeCenterCard", { customer: "dana" });
  await expect.element(app.getByRole("button", { name: "Pay now" })).toBeVisible();
  // `elements()` looks once without waiting, so the "Pay now" button is awaited first; otherwise a
  // card still loading would pass.
  expect(app.getByRole("button", { name: /^Dismiss.*past due/ }).elements()).toEqual([]);
});

it("the greeting says so when the messages do not load, and offers another try", async () => {
  const app = await card("welcomeCenterCard", { faults: [{ route: "GET */wccards", status: 404 }] });
  await expect.element(app.getByText("We couldn’t load your messages.")).toBeVisible();
  await expect.element(app.getByRole("heading", { name: "Jane" })).toBeVisible();

  // A list with a null entry and null fields must still be drawn. A null `isDismissible` counts as
  // dismissible, since the button is expected; only the bill above says false.
  const wcCards = [null, { name: "TIP", message: "Try paperless bills.", isDismissible: null, action: null }];
  await app.haveFaults({ route: "GET */wccards", body: { wcCards } });
  await app.getByRole("button", { name: "Try again" }).click();
  await expect.element(app.getByRole("button", { name: "Dismiss: Try paperless bills." })).toBeVisible();
  await expect.element(app.getByText("Updated just now")).toBeVisible();
});

// Two loads overlap, and the one started first is answered last. The store must keep the answer to
// the later request.
it("late messages do not replace newer ones", async () => {
  const app = await renderInApp(null, { customer: "jane" });
  const late = Promise.withResolvers<{ payload: object }>();
  // Only one call gets the held promise. The first load has to make its request before the spy is
  // removed, or it would be answered the usual way and nothing would be late.
  const request = vi.spyOn(network, "sendRequest").mockReturnValueOnce(late.promise as never);
  const first = getAppDispatch()(getWelcomeCenterCards());
  request.mockRestore();
  await app.haveFaults({ route: "GET */wccards", body: { wcCards: [{ name: "PAID" }] } });
  await getAppDispatch()(getWelcomeCenterCards());
  late.resolve({ payload: { wcCards: [{ name: "PAST_DUE" }] } });
  // Waits until the late answer has been dealt with; checked earlier, the store would hold PAID in
  // either case.
  await first;
  expect(getAppSelector(selectWelcomeCenter).cards).toEqual([{ name: "PAID" }]);
});

it("each recommendation is reported once, when it is first in view, and its link opens one page", async () => {
  // The spy only records; the real method still runs.
  const sent = vi.spyOn(AnalyticsManager, "sendRNImpression");
  const reported = () =>
    sent.mock.calls
      .filter(([seen]) => seen?.componentName === "For You Card")
      .map(([seen]) => seen?.slotOrder);
  const app = await card("SMR_FOR_YOU_CARD");
  // The third step goes back to a card already seen and expects no new report. Its poll can pass
  // at once, but a repeat that came late would still show in the last step, as [1, 2, 1, 3]
  // instead of [1, 2, 3].
  for (const [title, slots] of [
    ["Going abroad?", [1]],
    ["Wi-Fi in every room", [1, 2]],
    ["Going abroad?", [1, 2]],
    ["Bring a friend", [1, 2, 3]],
  ] as const) {
    (await app.getByText(title).findElement()).scrollIntoView({ inline: "center" });
    await expect.poll(reported).toEqual(slots);
  }
  await app.getByRole("button", { name: "Refer a friend" }).click();
  // Arrays must match in length too, so a second opened page would fail here.
  await expect.poll(app.links).toMatchObject([{ url: `${location.origin}/deals/refer` }]);
});

// Only jane has a wireless account with status "A" to announce; for the other two the function
// returns before it sends anything.
it.each([
  { customer: "jane", bodies: [{ accountNumber: "004417285" }] },
  { customer: "ravi", bodies: [] },
  { customer: "omar", bodies: [] },
])("the sign-in of $customer is announced with $bodies", async ({ customer, bodies }) => {
  const app = await renderInApp(null, { customer, flagSet: "legacy" });
  // Awaited before the journal is read, so that an empty list means no request rather than one
  // still on its way.
  await announceWirelessLogin();
  expect((await app.journal(API_ROUTES.WEB_MGMT.init)).map(({ body }) => body)).toEqual(bodies);
});

// With the editor's control set to hurry, the faulty cards are left out while their neighbours
// stay and still work.
it("an editor's slips cost no more than their own cards", async () => {
  const app = await renderScreen("MainPage", {
    ...{ customer: "jane", flagSet: "legacy" },
    prepare: ({ control }) => control("editor", { isInHurry: true }),
  });
  const twice = app.getByRole("button", { name: /Take your plan abroad/ });
  // The same card appears twice on the page, and both copies must be drawn.
  await expect.poll(() => twice.elements()).toHaveLength(2);
  await expect.element(app.getByRole("heading", { name: "For your travels" })).toBeVisible();
  await expect.element(app.getByText("Bills and payments")).toBeVisible();
  // Looked for only after the good headings are visible, so their absence is not just a page still
  // loading.
  for (const title of ["Summer deals", "Your rewards"]) {
    await expect.element(app.getByRole("heading", { name: title })).not.toBeInTheDocument();
  }

  // The words take the place of the picture that is gone.
  const left = (found: Element) => found.getBoundingClientRect().left;
  const words = app.getByText("Take your plan abroad").first();
  // Measures from the button's left edge to its words: under 30 leaves no room for a picture
  // between them.
  await expect.poll(() => left(words.element()) - left(twice.first().element())).toBeLessThan(30);
  await twice.first().click();
  await expect
    .poll(app.links)
    .toMatchObject([{ url: `${location.origin}/wireless/travel-pass`, type: "URL" }]);
});

it("offers once to show a customer around, who can begin at once", async () => {
  const app = await renderScreen("MainPage", { customer: "jane", flagSet: "legacy" });
  const greeting = app.getByText(/^Good (morning|afternoon|evening|night)/);
  // At the phone's lower edge, so that the page's top has gone.
  (await app.getByText("Take a quick tour").findElement()).scrollIntoView({ block: "start" });
  // The greeting must be out of view first, or finding it in view later would not prove that the
  // tour scrolled the page up.
  await expect.element(greeting).not.toBeInViewport();
  await app.getByText("Take a quick tour").click();
  await expect.element(app.getByText("Your day at a glance")).toBeVisible();
  await expect.element(greeting).toBeInViewport();
  await app.getByRole("button", { name: "Next" }).click();
  await expect.element(app.getByText("Always at hand")).toBeVisible();
  await app.getByRole("button", { name: "Got it" }).click();
  // The offer goes away once the tour has been finished.
  await expect.element(app.getByText("Take a quick tour")).not.toBeInTheDocument();
});
