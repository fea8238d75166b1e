import { appConfig } from "@quarvel/core/config";
import { featureFlagsManager } from "@quarvel/core/flags";
import { defaultConfigurations } from "@quarvel/core/mobile-config";
import { cookieService } from "@quarvel/core/network";
import { endSession } from "@quarvel/core/session";
import { loginModule } from "@quarvel/frame/login/module";
import { LogOutReason } from "@quarvel/frame/login/types";
import { host } from "@quarvel/platform/host";
import { kv } from "@quarvel/platform/key-value";
import type { FlagSet, FlagSetName } from "@quarvel/sandbox/data/flags/flagSets";
import type { Fault, JournalEntry } from "@quarvel/sandbox/frame/browsers";
import { vi } from "vitest";
import { connect, disconnect } from "./connection";

/** What a test finds when it begins. */
export interface Situation {
  /** The user ID of a demo account; a guest when left out. */
  customer?: string;
  /** "newest" when left out. The app starts once for a file: what start-up decides follows its first test. */
  flagSet?: FlagSetName;
  /** What differs from the flag set. */
  flags?: Partial<FlagSet>;
  faults?: Fault[];
  /** Runs after the sign-in and before anything is drawn: the place to change the customer's world. */
  prepare?(world: World): Promise<unknown>;
}

/** The test's own corner of the sandbox. */
export interface World {
  /** The requests that have been answered, those whose path holds the text. */
  journal(path?: string): Promise<JournalEntry[]>;
  /** Replaces the faults; with none, all works again. */
  haveFaults(...faults: Fault[]): Promise<void>;
  /** Moves the sandbox's clock. The app's own is moved by `vi.setSystemTime`. */
  moveClock(advanceMs: number): Promise<void>;
  /** Posts to a control route: `control("cart", { itemsCount: 2 })` goes to "/sandbox/cart". */
  control<Answer = unknown>(route: string, body?: unknown): Promise<Answer>;
  signIn(customer: string): Promise<void>;
  signOut(): Promise<void>;
}

const PASSWORD = "quarvel";

// In a browser a request waits behind a screen's sources. On a busy machine the app's own limit would pass meanwhile.
defaultConfigurations.defaultTimeout = 60_000;

async function ask<Answer>(path: string, body?: unknown): Promise<Answer> {
  const post = {
    method: "POST",
    headers: { "content-type": "application/json" },
    body: JSON.stringify(body),
  };
  const response = await fetch(path, body === undefined ? {} : post);
  if (!response.ok) throw new Error(`${path} answered ${response.status}: ${await response.text()}`);
  return response.json();
}

const world: World = {
  journal: (path = "") => ask(`/sandbox/journal?path=${encodeURIComponent(path)}`),
  haveFaults: (...faults) => ask("/sandbox/faults", faults),
  moveClock: (advanceMs) => ask("/sandbox/clock", { advanceMs }),
  control: (route, body = {}) => ask(`/sandbox/${route}`, body),
  signOut: () => loginModule.logout(LogOutReason.LOGOUT_MORE_TAB),

  /** The real login, but for the pages on which password and passcode are typed. */
  async signIn(userId) {
    if (loginModule.isLoggedIn()) await world.signOut();
    const [raduzaDredentials] = await Promise.all([
      ask<never>("/signin", { userId, password: PASSWORD }),
      world.control("no-passcode", { userId }),
    ]);
    const page = vi.spyOn(host.bridge, "presentLogin");
    page.mockResolvedValue({ status: "SUCCESS", raduzaDredentials });
    await loginModule.startLoginSequence();
    page.mockRestore();
    if (!loginModule.isLoggedIn())
      throw new Error(`${userId} could not sign in. Does a fault hit the login?`);
    loginModule.loginAnimationCompletedSubject.next(true);
  },
};

let isStarted = false;

/** Opens a new world in the sandbox and brings the app into it, which is started for a file's first test. */
export async function enterWorld(situation: Situation, startApp: () => Promise<void>): Promise<World> {
  const { customer, flagSet, flags, faults = [], prepare } = situation;
  connect();
  await world.control("browser");
  await Promise.all([world.control("flags", { set: flagSet, flags }), forgetDevice()]);
  await (isStarted ? featureFlagsManager.initToggles() : startApp());
  isStarted = true;
  await world.haveFaults(...faults);
  if (customer) await world.signIn(customer);
  await prepare?.(world);
  return world;
}

export async function leaveWorld(): Promise<void> {
  vi.useRealTimers();
  disconnect();
  if (loginModule.isLoggedIn()) await world.signOut();
  // A guest leaves things in the store too.
  endSession();
  appConfig.mainScreenPresentedAfterLaunch = false;
  await forgetDevice();
}

/** Test files that follow each other in a browser share its storage. */
async function forgetDevice() {
  for (const key of kv.keys()) kv.delete(key);
  // There the app keeps its secrets, where there is a browser.
  globalThis.sessionStorage?.clear();
  await cookieService.resetCookies();
}
