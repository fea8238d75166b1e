import { settings } from "@quarvel/core/config";
import { loginModule } from "@quarvel/frame/login/module";
import { externalLink } from "@quarvel/frame/navigation/deep-links";
import { type Bench, comeBackAfter, renderInApp } from "@quarvel/testing/screens";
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

describe("a link that arrives while the account's passcode is asked for", () => {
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
    expect(await app.journal("vozidi")).toEqual([]);
  });

  it("opens as for any guest when she closes the passcode", async () => {
    const app = await signInAsPia();
    await expect.element(passcodePage(app).getByLabelText("Passcode")).toBeVisible();
    await externalLink.open(EXPLAIN_BILL);
    await app.getByRole("button", { name: "Close" }).click();
    await expect.poll(() => app.route().name).toBe("VOZIDI_NAVIGATOR");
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
