/*
 * Checks in a running app that pages recover when the customer comes back after a while, or when
 * the session ends under them. The session tests share a pattern: the bridge is given the current
 * credentials, the bench ends the session, and a press or a load must then succeed without a new
 * sign-in by hand. The journal of requests shows what really went out.
 */
import { CHAT_ROUTES } from "@quarvel/core/config/routes";
import { loginModule } from "@quarvel/frame/login/module";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { host } from "@quarvel/platform/host";
import { comeBackAfter, renderCard, renderScreen, untilQuiet } from "@quarvel/testing/screens";
import { expect, it, vi } from "vitest";

/**
 * The browser's visibilityState can't be assigned, so its getter is replaced. That must happen
 * before the event, because listeners read the state when it fires.
 */
function show(state: DocumentVisibilityState) {
  vi.spyOn(document, "visibilityState", "get").mockReturnValue(state);
  document.dispatchEvent(new Event("visibilitychange"));
}

it("a page asks for its cards again when the customer comes back after a while", async () => {
  const app = await renderCard("SHOP_ENTRY_CARD", { page: "home-unauth-skeleton" });
  await expect.element(app.getByRole("button").first()).toBeVisible();
  expect(await app.journal("/cards")).toHaveLength(1);

  show("hidden");
  // Moves the clock on by 120,000 ms while the page is hidden, so the absence counts as two
  // minutes without the test waiting for them.
  vi.setSystemTime(Date.now() + 2 * 60_000);
  show("visible");
  await expect.poll(() => app.journal("/cards")).toHaveLength(2);
});

it("a page that couldn't be loaded needs no press after a return", async () => {
  const app = await renderScreen("managePaymentMethods", {
    customer: "jane",
    prepare: ({ haveFaults }) => haveFaults({ route: "/msapi/*", status: 503 }),
  });
  await expect.element(app.getByRole("button", { name: "Try again" })).toBeVisible();
  // Called without a fault, this ends the 503 answers set up above, so the load after the return
  // can succeed.
  await app.haveFaults();
  comeBackAfter(20);
  await expect.element(app.getByText("Everyday card").first()).toBeVisible();
});

it("a page that is refused because the session has ended in front of it loads anew in the next one", async () => {
  const app = await renderCard("WLS_DATA_USAGE_WIDGET", {
    customer: "jane",
    // The session ends during the preparation, so the card's own first request is the one that
    // gets refused.
    async prepare({ control }) {
      // The phone keeps this sign-in, as if it had been typed.
      await host.bridge.refresh(loginModule.getCredentials());
      await control("session-end");
    },
  });
  await expect.element(app.getByText(/GB/).first()).toBeVisible();
  expect(loginModule.isLoggedIn()).toBe(true);
});

it("what is pressed in a session that has ended is done in the next one", async () => {
  const app = await renderScreen("NotificationSettings", { customer: "jane" });
  const offers = app.getByRole("switch", { name: /^Offers/ });
  await expect.element(offers).toBeChecked();
  await host.bridge.refresh(loginModule.getCredentials());
  await app.control("session-end");
  await offers.click();
  await expect.element(offers).toBeEnabled();
  await expect.element(offers).not.toBeChecked();
});

it("what is written to an agent in a session that has ended arrives in the next one", async () => {
  const app = await renderScreen("ZELVO_CHAT_STACK", {
    customer: "jane",
    flagSet: "new",
    prepare: ({ control }) => control("chat", { queueMs: 0, typingMs: 0 }),
  });
  const field = app.getByRole("textbox", { name: "Message" });
  const say = async (words: string) => {
    await field.fill(words);
    await app.getByRole("button", { name: "Send", exact: true }).click();
  };
  await say("agent");
  await expect.element(app.getByText(/I’m Marisol/).first()).toBeVisible();
  await host.bridge.refresh(loginModule.getCredentials());
  await app.control("session-end");
  await say("My gateway blinks");
  // Keeps the status of each POST and drops other requests: a GET with 200 adds nothing, a POST
  // with 401 adds 401. One 200 is enough, as a refused attempt may come before it.
  const statuses = async () =>
    (await app.journal(CHAT_ROUTES.agent)).flatMap(({ method, status }) =>
      method === "POST" ? [status] : [],
    );
  await expect.poll(statuses).toContain(200);
  await expect.element(app.getByText(/Not sent/)).not.toBeInTheDocument();
});

it("a page that opens with its data opens at the first press, also when the session has ended", async () => {
  const app = await renderScreen("MainPage", { customer: "jane", flagSet: "legacy" });
  const pay = app.getByRole("button", { name: /^Make a payment/ }).first();
  await expect.element(pay).toBeVisible();
  await host.bridge.refresh(loginModule.getCredentials());
  await app.control("session-end");
  await pay.click();
  await expect.element(app.getByText(/^Swipe to pay/).first()).toBeVisible();
});

it("a renewed session leaves an open sheet, and what is being typed there", async () => {
  const app = await renderScreen("MainPage", { customer: "jane" });
  rootNavigation.navigate("ShopMakeoverInternet");
  await app.getByRole("button", { name: "Enter new address" }).click();
  const street = app.getByRole("textbox", { name: "Street address" });
  await street.fill("88 Map");
  await host.bridge.refresh(loginModule.getCredentials());
  await app.control("session-end");
  // Counted before the renewal, so that the poll below proves cards were loaded again. Without
  // that proof the text could be checked before the renewal had any effect on the page.
  const before = (await app.journal("/cards")).length;
  await loginModule.renewSession();
  await expect.poll(async () => (await app.journal("/cards")).length).toBeGreaterThan(before);
  await untilQuiet();
  await expect.element(street).toHaveValue("88 Map");
});
