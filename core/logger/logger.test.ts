/*
 * Checks the log from its public entry down to the crash log and the console, both replaced by
 * spies. The logger keeps its configuration and its held lines in module variables, so each test
 * imports a fresh copy. The crash module is imported after the same reset, so that the spy sits on
 * the very object the fresh logger calls. Lines reach an output only after start, which also hands
 * over those held until then.
 */
import type { crash as Crash } from "@quarvel/platform/crash";
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import type { logger as Logger, LogLevel } from ".";

let logger: typeof Logger;
let crash: typeof Crash;

beforeEach(async () => {
  vi.resetModules();
  ({ logger } = await import("."));
  ({ crash } = await import("@quarvel/platform/crash"));
  for (const level of ["debug", "info", "warn", "error", "dir"] as const) {
    vi.spyOn(console, level).mockImplementation(() => {});
  }
  vi.spyOn(crash, "log").mockImplementation(() => {});
});

afterEach(() => {
  vi.restoreAllMocks();
});

const crashLines = () => vi.mocked(crash.log).mock.calls.map(([line]) => line);
/**
 * Info lines may share one call, joined by line breaks, so the pattern strips the time from the
 * start of each line. Results are grouped by console method, not by time.
 */
const consoleLines = () =>
  [console.debug, console.info, console.warn, console.error].flatMap((write) =>
    vi.mocked(write).mock.calls.map(([lines]) => String(lines).replace(/^\S+ /gm, "")),
  );

it.each([
  { build: "store", isStoreBuild: true, inCrashLog: ["info: early", "error: late"], inConsole: [] },
  { build: "test", isStoreBuild: false, inCrashLog: [], inConsole: ["early", "late"] },
])("a $build build writes its first lines too once it knows what it is", (row) => {
  // Below the initial level of info, so it is dropped before it is held and start cannot bring it
  // back.
  logger.debug("dropped");
  logger.info("early");
  logger.start({ isStoreBuild: row.isStoreBuild, sendsLogsToDebugConsole: () => false });
  // Besides being written itself, an error first flushes the gathered info lines, so "early" is
  // there without waiting for a timer.
  logger.error("late");
  expect(crashLines()).toEqual(row.inCrashLog);
  expect(consoleLines()).toEqual(row.inConsole);
});

it("keeps secrets out, whatever it is given, and never fails its caller", async () => {
  const circle: Record<string, unknown> = {
    accessToken: "eyJ",
    hasToken: true,
    cookies: { gateway: "eyK" },
    passcode: 1234,
    ban: "177",
  };
  circle.self = circle;
  logger.start({ isStoreBuild: false, sendsLogsToDebugConsole: () => false });
  logger.info("login", circle, new TypeError("no answer"));
  // An info line leaves on a timer, hence the polling. The flag hasToken stays because booleans
  // are never masked, while the number under passcode is.
  await expect
    .poll(consoleLines)
    .toEqual([
      'login {"accessToken":"…","hasToken":true,"cookies":"…","passcode":"…","ban":"177","self":"[seen above]"} TypeError: no answer',
    ]);
  vi.mocked(console.warn).mockImplementation(() => {
    throw new Error("console is gone");
  });
  expect(() => logger.warn("still here")).not.toThrow();
});

it("changes only what it is told to", () => {
  const reported = vi.spyOn(crash, "setState").mockImplementation(() => {});
  logger.start({ isStoreBuild: false, sendsLogsToDebugConsole: () => false });
  logger.reportState("APP_STATE", "active");
  expect(reported).not.toHaveBeenCalled();

  // Two separate changes show that each is merged: the second must keep both this flag and the
  // transports that start has set.
  logger.setConfig({ isReportStatesToCrashlyticsEnabled: true });
  logger.setConfig({ logLevel: "error" satisfies LogLevel });
  logger.reportState("APP_STATE", "background");
  logger.info("dropped");
  logger.error("written");
  expect(reported).toHaveBeenCalledWith("APP_STATE", "background");
  expect(consoleLines()).toEqual(["written"]);
});
