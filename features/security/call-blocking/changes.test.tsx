/*
 * Checks what becomes of a changed call setting when the service answers, fails, refuses or loses
 * its answer. The tests render the app for one customer with a list of faults on chosen routes,
 * call the update functions directly, and compare the returned value, the toasts and what the
 * service or the store then holds.
 */
import { API_ROUTES } from "@quarvel/core/config/routes";
import { getAppSelector } from "@quarvel/core/store";
import { loadMsdbData, selectMsdbDevices } from "@quarvel/features/security/state";
import { realTimeUpdateService } from "@quarvel/frame/pages/real-time-updates";
import { renderInApp } from "@quarvel/testing/screens";
import type { ToastRecord } from "@quarvel/ui/library/toast";
import { beforeEach, expect, it, vi } from "vitest";
import { handleTogglesUpdate } from "./handleTogglesUpdate";
import { ringmoatSettingsUpdate } from "./ringmoatSettingsUpdate";
import { getRingmoatSettings } from "./settingsService";

const { ringmoatSettingsToggles, ringmoatUpdateSettingsToggles } = API_ROUTES.MSDB;
/**
 * Changing one setting and sending all of a line's have routes of their own, so a fault on one
 * leaves the other alone. Reading shares its path with sending all and differs only in the method.
 */
const ONE = `POST ${ringmoatUpdateSettingsToggles}`;
const ALL = `POST ${ringmoatSettingsToggles}`;
const READ = `GET ${ringmoatSettingsToggles}`;

/** Jane's son, whose spam calls ring. */
const THEO = "5550100143";
const blockSpam = { ctn: THEO, toggle: { id: "Spam", action: "Block" } } as const;

/**
 * The spy lets the real refresh run. Its recorded calls are cleared before each test, or an
 * earlier announcement would break the check that none was made.
 */
const announced = vi.spyOn(realTimeUpdateService, "invokeRefresh");
beforeEach(() => void announced.mockClear());

/**
 * Reads through the settings service, not the store, and turns the toggles into a map such as Spam
 * to Block. If the reading fails, the assertions on the answer make the test throw here.
 */
const settingsOfTheo = async () => {
  const [, answer] = await getRingmoatSettings([THEO]);
  return Object.fromEntries(answer!.ctns[0]!.toggles.map(({ id, action }) => [id, action]));
};

// A 504 leaves open whether the change arrived, so the line's settings are looked up. In the
// second row they show Block and the change counts as made; in the last row the lookup fails too
// and the outcome stays unknown.
it.each([
  { when: "it works", faults: [], isMade: true, toast: "Your choice is saved" },
  {
    when: "its answer is lost",
    faults: [{ route: ONE, status: 504, arrives: true }],
    isMade: true,
    toast: "Your choice is saved",
  },
  {
    when: "a hotel's page answers",
    faults: [{ route: ONE, body: "<html>" }],
    isMade: false,
    toast: "Your choice wasn't saved",
    isRetryOffered: true,
  },
  {
    when: "the service is down",
    faults: [{ route: ONE, status: 503 }],
    isMade: false,
    toast: "Your choice wasn't saved",
    isRetryOffered: true,
  },
  {
    when: "it is refused",
    faults: [{ route: ONE, status: 409 }],
    isMade: false,
    toast: "We can't change this",
  },
  {
    when: "it is refused inside a success",
    faults: [{ route: ONE, body: { error: { errorId: "RINGMOAT_12" } } }],
    isMade: false,
    toast: "We can't change this",
  },
  {
    when: "nobody can tell",
    faults: [
      { route: ONE, status: 504 },
      { route: READ, status: 503 },
    ],
    isMade: false,
    toast: "We don't know whether your choice was saved",
  },
])("a change of one setting when $when", async ({ faults, isMade, toast, isRetryOffered = false }) => {
  await renderInApp(null, { customer: "jane", faults });
  const toasts: ToastRecord[] = [];
  // The two failure titles differ, so the title of the toast tells which branch was taken. No
  // success title is given, which puts the built-in words to the test.
  const texts = { errorTitle: "We can't change this", tryAgainErrorTitle: "Your choice wasn't saved" };
  const answer = await ringmoatSettingsUpdate(blockSpam, (shown) => toasts.push(shown), undefined, texts);
  expect(answer).toBe(isMade);
  expect(toasts).toMatchObject([{ title: toast }]);
  expect(!!toasts[0]?.onLinkPress).toBe(isRetryOffered);
});

it("sends one change for two presses, and makes it at the toast's second try", async () => {
  const world = await renderInApp(null, {
    customer: "jane",
    faults: [{ route: ONE, status: 503, times: 1 }],
  });
  const toasts: ToastRecord[] = [];
  const press = () => ringmoatSettingsUpdate(blockSpam, (shown) => toasts.push(shown));
  // The second press comes before the first is answered. Both get the outcome of a single request,
  // which the journal confirms.
  expect(await Promise.all([press(), press()])).toEqual([false, false]);
  expect(await world.journal(ringmoatUpdateSettingsToggles)).toHaveLength(1);
  // A 503 does not count as a change that may have arrived, so nothing is told to reload.
  expect(announced).not.toHaveBeenCalled();

  // The fault was good for one time only, so this try succeeds. The link's handler returns no
  // promise, hence the wait for the announcement before the settings are read.
  toasts[0]?.onLinkPress?.();
  await vi.waitFor(() => expect(announced).toHaveBeenCalledWith("ACCOUNT_STATUS_CHANGED_EVENT"));
  expect(await settingsOfTheo()).toEqual({ Spam: "Block", Fraud: "Block" });
});

it.each([
  { when: "its answer is lost", fault: { status: 504, arrives: true }, isSaved: true },
  { when: "it fails", fault: { status: 503 }, isSaved: false },
  {
    when: "it is refused inside a success",
    fault: { body: { error: { errorId: "RINGMOAT_12" } } },
    isSaved: false,
  },
])(
  "all settings of a line are kept with its phone only if they hold, when $when",
  async ({ fault, isSaved }) => {
    await renderInApp(null, { customer: "jane", faults: [{ route: ALL, ...fault }] });
    // Fills the store with the phones among which the line is looked up below.
    await loadMsdbData();
    const fraud = { id: "Fraud", action: "Block" } as const;
    const line = { ctn: THEO, toggles: [{ id: "Spam", action: "Allow" } as const, fraud] };
    const spam = { id: "Spam", action: "Voicemail" } as const;
    const [error] = await handleTogglesUpdate(line, spam);
    expect(!error).toBe(isSaved);
    const phone = getAppSelector(selectMsdbDevices).find(({ ctn }) => ctn === THEO);
    // Only Spam goes from Allow to Voicemail, while Fraud is kept as it was. After a failure
    // nothing is written to the store, so the phone has no toggles at all.
    expect(phone?.toggles).toEqual(isSaved ? [spam, fraud] : undefined);
  },
);
