/*
 * Drives the backup screens in a browser against a bench whose replies, household and phone a test
 * can bend, from the offer through activation to the settings. The tests press what a customer
 * would press, then check the journal of requests, the two statuses stored in kv, and spies on the
 * phone's own backup calls. Timing matters: a fault, a missing number or a faked clock comes in at
 * the step it is meant to hit, so that the steps before it still succeed.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { network } from "@quarvel/core/network";
import { IB_ACTIVATION_STATUS, IB_ENROLLMENT_STATUS } from "@quarvel/features/internet/backup-keys";
import { kobrixService } from "@quarvel/frame/login/line-number";
import { NativeUrl } from "@quarvel/frame/navigation/links";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { internetBackup } from "@quarvel/platform/internet-backup";
import { kv } from "@quarvel/platform/key-value";
import {
  type Bench,
  hurryUntil,
  renderScreen,
  type Situation,
  takeOverTimers,
  untilQuiet,
} from "@quarvel/testing/screens";
import { afterEach, expect, it, vi } from "vitest";
import { userEvent } from "vitest/browser";

const button = (app: Bench, name: string | RegExp) => app.getByRole("button", { name });

/**
 * The situation is spread after the default customer, so a test can replace jane. The number is
 * written once the screen is up; a test that wants another one must set it after this call, or it
 * is overwritten.
 */
async function openOffer(
  situation?: Situation,
  screen: "InternetBackupOffer" | "internetBackupDetails" = "InternetBackupOffer",
) {
  const app = await renderScreen(screen, { customer: "jane", ...situation });
  kobrixService.ctn = "5550100142";
  return app;
}

// Left in place, a status stored by one test would be read by the next, and old spies would go on
// counting.
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
  kv.delete(IB_ENROLLMENT_STATUS);
  kv.delete(IB_ACTIVATION_STATUS);
});

it.each([
  { when: "the phone's number is unknown", ctn: "", said: /read this phone's number/, requests: 0 },
  { when: "permission is refused", isGranted: false, said: /needs your permission/, requests: 0 },
  { when: "the terms are answered with nothing", body: {}, said: /confirm your agreement/, requests: 1 },
])("leaves backup off when $when", async ({ ctn, isGranted = true, body, said, requests }) => {
  // An empty object is truthy, so the third case does install its fault; where body is undefined,
  // no faults are passed.
  const app = await openOffer({ faults: body && [{ route: "POST */accept-terms", body }] });
  // The nullish operator keeps the empty number of the first case; with || it would fall back to
  // 5550100142 and the case would test nothing.
  kobrixService.ctn = ctn ?? kobrixService.ctn;
  vi.spyOn(internetBackup, "requestPermissions").mockImplementation((done) => done(undefined, isGranted));
  const enable = vi.spyOn(internetBackup, "enableBackup");

  await button(app, "Enable backup").click();
  await expect.element(app.getByText(said)).toBeVisible();
  // Read after the message is on screen, when the attempt is over. The one request of the third
  // case shows that the terms were sent, yet an answer without confirmation must not switch the
  // phone on.
  expect(await app.journal("accept-terms")).toHaveLength(requests);
  expect(enable).not.toHaveBeenCalled();
});

it("accepts no terms for a customer who left while the system asked for permission", async () => {
  const app = await openOffer();
  // Takes the question and gives no answer, so the attempt hangs at the permission step until the
  // test calls the callback itself.
  const ask = vi.spyOn(internetBackup, "requestPermissions").mockImplementationOnce(() => {});
  const request = vi.spyOn(network, "sendRequest");
  await button(app, "Enable backup").click();
  rootNavigation.goBack();
  await expect.element(app.getByText("Enable backup")).not.toBeInTheDocument();

  // The system's yes comes after the page is gone. Awaiting the journal gives whatever that sets
  // off a moment to run before the requests are counted.
  ask.mock.lastCall?.[0](undefined, true);
  await app.journal();
  expect(ask).toHaveBeenCalledOnce();
  expect(request.mock.calls.filter(([, path]) => String(path).includes("accept-terms"))).toEqual([]);
});

it("shows an offer whose absent parts are written as null", async () => {
  const faq = { cta: { label: "Questions" }, items: [{ question: "For whom?", faqType: null }] };
  // The offer page's default for marketingCards covers undefined but not null, and the carousel
  // reads the length of what it gets. The title can appear only if that null is gone before the
  // page is drawn.
  const body = { header: { title: "Stay online" }, marketingCards: null, setup: null, faq };
  const app = await openOffer({ faults: [{ route: "GET */internet-backup/offer", body }] });
  await expect.element(app.getByText("Stay online")).toBeVisible();
});

it.each(["falls silent", "is left"])("switches the phone off again when the wait %s", async (end) => {
  const app = await openOffer();
  await app.control("household", { backup: { trouble: "silence" } });
  const enable = vi.spyOn(internetBackup, "enableBackup");
  const disable = vi.spyOn(internetBackup, "disableBackup");
  const stopPolling = vi.spyOn(internetBackup, "stopPolling");
  const report = vi.spyOn(AnalyticsManager, "sendRNFormResponse");
  await expect.element(button(app, "Enable backup")).toBeVisible();

  // Faked once the button is there, so loading runs on the real clock. With shouldAdvanceTime the
  // faked clock still moves along with real time.
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"], shouldAdvanceTime: true });
  await button(app, "Enable backup").click();
  // The phone must have been told to switch on before the wait is cut short, else there would be
  // nothing to undo.
  await expect.poll(() => enable).toHaveBeenCalled();
  if (end === "is left") rootNavigation.goBack();
  else vi.advanceTimersByTime(15_000);

  await expect.poll(() => disable).toHaveBeenCalledOnce();
  expect(stopPolling).toHaveBeenCalledOnce();
  expect(kv.get(IB_ENROLLMENT_STATUS)).toBe(false);
  // Both ends undo the phone's part and store false; the failed result is checked just for the
  // silent one, where the customer stayed on the page.
  if (end === "is left") return;
  await expect.poll(() => report.mock.lastCall?.[0]).toMatchObject({ statusCode: "-1", successFlag: 0 });
});

it("keeps backup on when the server refuses the switch, and the settings when usage fails", async () => {
  // Neither fault touches accepting the terms, so enabling succeeds and the settings open with
  // their usage part failing.
  const faults = ["POST */hybrid-access", "GET */internet-backup/usage"].map((route) => ({
    route,
    status: 404,
  }));
  const app = await openOffer({ faults });
  const disable = vi.spyOn(internetBackup, "disableBackup");
  await button(app, "Enable backup").click();
  await expect.element(app.getByText("We couldn't load your backup data.")).toBeVisible();

  await button(app, "Settings for this phone").click();
  await app.getByRole("switch").click();
  await expect.element(app.getByText("Your setting wasn't changed")).toBeVisible();
  // A 404 is a clear refusal, so the phone keeps its backup and the stored status stays true.
  expect(disable).not.toHaveBeenCalled();
  expect(kv.get(IB_ACTIVATION_STATUS)).toBe(true);
});

it("switches nothing without this phone's number, which the next opening of the settings finds", async () => {
  const app = await openOffer();
  await button(app, "Enable backup").click();
  await button(app, "Settings for this phone").click();
  // Taken away after enabling, which needs the number too, so the switch is the first step to miss
  // it.
  kobrixService.ctn = "";
  await app.getByRole("switch").click();
  await expect.element(app.getByText(/read this phone's number/)).toBeVisible();
  expect(await app.journal("hybrid-access")).toEqual([]);

  rootNavigation.goBack();
  await app.control("phone", { ownNumber: "5550100142" });
  rootNavigation.navigate("InternetBackupSettings");
  await expect.element(app.getByText("Jane's Lumo 12")).toBeVisible();
  // Exact, because a looser match would also take longer texts such as "Settings for this phone".
  await expect.element(app.getByText("This phone", { exact: true })).not.toBeInTheDocument();
});

it("tells also who has left the settings that the switch got no answer", async () => {
  const app = await openOffer();
  await button(app, "Enable backup").click();
  await button(app, "Settings for this phone").click();
  // Installed after enabling, which must succeed. The switch gets a 504 and the settings that
  // could tell the outcome get a 503, so the app can't learn either way.
  await app.haveFaults(
    { route: "POST */hybrid-access", status: 504 },
    { route: "GET */internet-backup/device-settings", status: 503 },
  );
  takeOverTimers();
  await app.getByRole("switch").click();
  rootNavigation.goBack();
  await hurryUntil(() => app.getByText(/We don't know if that worked/).query());
});

it("follows the server in what it has done without an answer", async () => {
  // With arrives set, the request is carried out though its reply is a 504. A lost answer must not
  // be taken for a refusal: the stored status becomes true after enabling and false after the
  // switch.
  const faults = ["accept-terms", "hybrid-access"].map((path) => ({
    route: `POST */${path}`,
    status: 504,
    arrives: true,
  }));
  const app = await openOffer({ faults });
  const disable = vi.spyOn(internetBackup, "disableBackup");
  await button(app, "Enable backup").click();
  await button(app, "Settings for this phone").click();
  expect(kv.get(IB_ACTIVATION_STATUS)).toBe(true);
  await app.getByRole("switch").click();
  await expect.poll(() => kv.get(IB_ACTIVATION_STATUS)).toBe(false);
  expect(disable).toHaveBeenCalledOnce();
});

it("offers nothing without its terms, until another try brings them", async () => {
  // This fails the terms alone, but offer and terms load as one, so the whole page gives way to
  // "Try again".
  const app = await openOffer({ faults: [{ route: "GET */agreement", body: "<html>" }] });
  await expect.element(button(app, "Try again")).toBeVisible();
  await app.haveFaults();
  await button(app, "Try again").click();
  await button(app, "Read the FAQ").click();
  await expect.element(app.getByText("What does it cost?")).toBeVisible();
});

it("activates by a swipe on the older pages, after which the link opens the older settings", async () => {
  const flags = { SVC_MAS_SHOW_IB_OFFER_HOME_CARD: false };
  const app = await openOffer({ flagSet: "legacy", flags }, "internetBackupDetails");
  await app.control("household", { backup: { trouble: "noGateway" } });
  await button(app, "Get started").click();
  await app.getByRole("checkbox").click();
  button(app, /^Swipe to activate/)
    .element()
    .focus();
  // The keyboard stands in for the drag, which is disabled until the box is ticked. Two presses
  // must still lead to a single acceptance, as the journal confirms below.
  await userEvent.keyboard("{Enter}{Enter}");
  await expect.element(app.getByText("You're away from home")).toBeVisible();
  expect(await app.journal("accept-terms")).toHaveLength(1);

  urlNavigationHandler.navigateToURL(NativeUrl.ADD_ANOTHER_BACKUP_DEVICE);
  await expect.element(app.getByText("Manage internet backup")).toBeVisible();
});

it("calls backup set up once it was activated, though the home's settings still say that it isn't", async () => {
  const app = await openOffer({ customer: "noor" });
  kobrixService.ctn = "5550100131";
  // The home's settings trail by 60 seconds, so right after activation they still report the old
  // state, and what was just done on this phone must count instead.
  await app.control("lag", { seconds: 60 });
  await button(app, "Enable backup").click();
  // Leaving before the activation has settled could cut it short, so the test waits for the 200
  // and then for quiet.
  await expect.poll(() => app.journal("accept-terms")).toMatchObject([{ status: 200 }]);
  await untilQuiet();
  rootNavigation.navigate("InternetBackupSettings");
  await expect.element(app.getByText("Backup devices", { exact: true })).toBeVisible();
});

it.each(["link", "checkbox"] as const)(
  "says on the older pages at the first press of the %s that the terms did not load",
  async (role) => {
    const flags = { SVC_MAS_SHOW_IB_OFFER_HOME_CARD: false };
    const app = await openOffer({ flagSet: "legacy", flags }, "internetBackupDetails");
    await expect.element(button(app, "Get started")).toBeVisible();
    // The agreement may have been requested before the activation page opens, so the count is
    // relative: with 1 before, the test waits for 2, and that later request is the one that meets
    // the 404.
    const before = (await app.journal("agreement")).length;
    await app.haveFaults({ route: "GET */agreement", status: 404 });
    await button(app, "Get started").click();
    await expect.poll(() => app.journal("agreement")).toHaveLength(before + 1);
    await app.getByRole(role, role === "link" ? { name: "backup terms" } : {}).click();
    await expect.element(app.getByText("We couldn't load the terms")).toBeVisible();
    await expect.element(app.getByRole("checkbox")).not.toBeChecked();
  },
);

it("does not call a home covered that this phone was not enrolled for", async () => {
  // Stored by hand with no enrollment behind it: the flag alone must not make the settings call
  // the home covered.
  kv.set(IB_ENROLLMENT_STATUS, true);
  const app = await renderScreen("InternetBackupSettings", { customer: "noor" });
  await expect.element(app.getByText("Backup isn't set up for this home")).toBeVisible();
});

it("tells an invited customer without home internet that there is none to back up", async () => {
  const app = await renderScreen("IotExceptionsList", { customer: "luis" });
  urlNavigationHandler.navigateToURL(NativeUrl.ADD_ANOTHER_BACKUP_DEVICE);
  await expect.element(app.getByRole("heading", { name: "No home internet yet" })).toBeVisible();
});
