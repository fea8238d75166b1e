import { settings } from "@quarvel/core/config";
import { API_ROUTES, ASSISTANT_ROUTES } from "@quarvel/core/config/routes";
import { loginModule } from "@quarvel/frame/login/module";
import { externalLink } from "@quarvel/frame/navigation/deep-links";
import { host } from "@quarvel/platform/host";
import { type Bench, comeBackAfter, hurry, renderInApp, takeOverTimers } from "@quarvel/testing/screens";
import { describe, expect, it, vi } from "vitest";
import { page } from "vitest/browser";

const EXPLAIN_BILL =
  "myquarvel://acctmgmt/deeplink?action=vozidi&requiresAuth=false&searchTerm=Explain%20my%20bill";
const BILL = `${settings.mobileSiteUrl}/myquarvel/native/smartBanner.html?url=${settings.siteUrl}/acctmgmt/billandpay/bill`;

/** Browsers get no pushes: this presses one. */
const push = vi.hoisted(() => ({ press: (_url: string) => {} }));
vi.mock("@quarvel/platform/push", async (original) => ({
  ...(await original<typeof import("@quarvel/platform/push")>()),
  followPushes: (open: typeof push.press) => {
    push.press = open;
  },
}));

async function typePassword(userId: string) {
  const form = page.frameLocator(page.getByTitle("Sign in"));
  await form.getByLabelText("User ID").fill(userId);
  await form.getByLabelText("Password").fill("quarvel");
  await form.getByRole("button", { name: "Sign in" }).click();
}

it.each([
  { userId: "jane", shown: /CM\d+/ },
  { userId: "rita", shown: "Your service is with Rivevur" },
])("a notification asks a guest to sign in, and shows $userId $shown", async ({ userId, shown }) => {
  const app = await renderInApp(null);
  push.press("native://caseDetails");
  await typePassword(userId);
  await expect.element(app.getByText(shown).first()).toBeVisible();
});

const passcodePage = (app: Bench) => page.frameLocator(app.getByTitle("Web page").last());

async function typePasscode(app: Bench) {
  await passcodePage(app).getByLabelText("Passcode").fill("4321");
  await passcodePage(app).getByRole("button", { name: "Continue" }).click();
}

/** Unlike the bench's own way, this one leaves the account its passcode. */
async function signInAsPia() {
  const app = await renderInApp(null);
  void loginModule.startLoginSequence();
  await typePassword("pia");
  return app;
}

describe("who takes half a minute to sign in again", () => {
  it("with the password gets the page of the link that asked for it", async () => {
    const app = await renderInApp(null, { customer: "jane" });
    await host.bridge.refresh(loginModule.getCredentials());
    await app.control("session-end", { isPasswordChanged: true });
    takeOverTimers();
    void app.openLink("native://autopay");
    await expect.element(page.getByTitle("Sign in")).toBeVisible();
    await hurry(30_000);
    await typePassword("jane");
    await expect.poll(() => app.route().name).toBe("manageAutoPay");
  });

  it("with the passcode has paid what was swiped before, once", async () => {
    const app = await signInAsPia();
    await typePasscode(app);
    await expect.poll(() => loginModule.isLoggedIn()).toBe(true);
    await app.openLink("native://payment");
    await app.getByRole("button", { name: "Edit amount" }).click();
    await app.getByRole("textbox", { name: "Payment amount" }).fill("5.00");
    await app.control("session-end");
    takeOverTimers();
    // As a screen reader does it.
    ((await app.getByRole("button", { name: "Swipe to pay $5.00" }).findElement()) as HTMLElement).click();
    await expect.element(passcodePage(app).getByLabelText("Passcode")).toBeVisible();
    await hurry(30_000);
    await typePasscode(app);
    await expect.element(app.getByText("Thanks for your payment").last()).toBeVisible();
    const sent = await app.journal(API_ROUTES.PAYMENTS.oneClickPayment);
    expect(sent.filter(({ method }) => method === "POST").map(({ status }) => status)).toEqual([401, 200]);
  });
});

describe("a link that arrives while the account's passcode is asked for", () => {
  async function renewSessionOfPia() {
    const app = await signInAsPia();
    await typePasscode(app);
    await expect.poll(() => loginModule.isLoggedIn()).toBe(true);
    await app.haveFaults({ route: "GET *general/refresh", body: { content: { status: "SessionExpired" } } });
    comeBackAfter(20);
    return app;
  }

  it.each([
    { when: "she signs in", begin: signInAsPia },
    { when: "her session is renewed", begin: renewSessionOfPia },
  ])("waits when $when, and the last one opens after it", async ({ begin }) => {
    const app = await begin();
    await expect.element(passcodePage(app).getByLabelText("Passcode")).toBeVisible();
    await expect.poll(() => loginModule.loginAnimationCompletedSubject.value).toBe(true);
    for (const link of [EXPLAIN_BILL, BILL]) await externalLink.open(link);
    await app.openLink("native://accountLander");
    expect(app.route().name).toBe("InAppBrowser");

    await typePasscode(app);
    await expect.element(app.getByRole("heading", { name: "Account" })).toBeVisible();
    await expect.element(app.getByText(/12\.50/).first()).toBeVisible();
    // The assistant's texts may still be under way for whoever has opened it before.
    expect(await app.journal(ASSISTANT_ROUTES.question)).toEqual([]);
  });

  it("opens as for any guest when she closes the passcode", async () => {
    const app = await signInAsPia();
    await expect.element(passcodePage(app).getByLabelText("Passcode")).toBeVisible();
    await externalLink.open(EXPLAIN_BILL);
    await app.getByRole("button", { name: "Close" }).click();
    await expect.element(app.getByText("Explain my bill")).toBeVisible();
    expect(app.route().name).toMatch(/^VOZIDI/);
    expect(loginModule.isLoggedIn()).toBe(false);
  });

  it("leaves no second passcode page behind when it has her sign in anew", async () => {
    const app = await signInAsPia();
    await expect.element(passcodePage(app).getByLabelText("Passcode")).toBeVisible();
    push.press("native://push");
    await typePassword("pia");
    // The page of the first sign-in has gone when this one's is there.
    await expect.poll(async () => (await app.journal("passcode")).length).toBe(2);
    await typePasscode(app);
    await expect.poll(() => loginModule.isLoggedIn()).toBe(true);
    expect(app.route().name).toBe("Start");
  });
});
