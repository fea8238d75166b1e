/*
 * Drives the gateway's test module against a simulated line and checks its order of steps, the
 * takeover by a newer run, the counting of failures and what analytics is told. The tests act on
 * the module directly, with no dial on screen, so a run goes on to its upload only through
 * skipAnimWait or leave. The journal of requests shows what was really asked for, which the final
 * status alone can't prove.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { getAccountInfo } from "@quarvel/features/home-network/household";
import { renderInApp } from "@quarvel/testing/screens";
import { expect, it, onTestFinished, vi } from "vitest";
import { GatewaySpeedTestModule as gateway } from "./GatewaySpeedTestModule";

/**
 * Without a number of times, the fault is set with no limit of its own.
 */
const fails = (step: string) => ({ route: `*/${step}-speed`, status: 400 });

async function janesGateway() {
  const app = await renderInApp(null, { customer: "jane" });
  await app.control("line", { downMbps: 300, gatewayTestMs: 0 });
  return { app, ban: getAccountInfo().internetAccountBan };
}

it("waits for the dial before its upload, and goes on without a screen", async () => {
  const { app, ban } = await janesGateway();
  await gateway.run({ ban });
  // The run has resolved with its download complete, yet no upload was requested, because nothing
  // has said that the dial is ready.
  expect(await app.journal("upload-speed")).toEqual([]);
  gateway.leave();
  // Leaving starts the upload without returning a promise, so the status has to be polled.
  await expect.poll(() => gateway.getStatus().status).toBe("UPLOAD_COMPLETE");
});

it("ends a run when another begins", async () => {
  const { app, ban } = await janesGateway();
  // Both runs start in the same tick, so the second aborts the first while its download is still
  // pending. Only the second gets as far as an upload.
  await Promise.all([1, 2].map(() => gateway.run({ ban, skipAnimWait: true })));
  expect(await app.journal("upload-speed")).toHaveLength(1);
  // The line's 300 Mbps come back as 300,000 kbps. The exact comparison also shows that no error
  // is left over.
  expect(gateway.getStatus()).toEqual({
    status: "UPLOAD_COMPLETE",
    download: expect.objectContaining({ downloadSpeed: 300_000 }),
    upload: expect.anything(),
  });
});

it("counts a step's failures anew after a success", async () => {
  const { app, ban } = await janesGateway();
  await app.haveFaults({ ...fails("download"), times: 2 });
  // Runs 1 and 2 use up the two faults and run 3 succeeds, which clears the count. The failure
  // after it is therefore a first one again, and not final.
  for (let run = 1; run <= 3; run++) await gateway.run({ ban, skipAnimWait: true });
  expect(gateway.getStatus().status).toBe("UPLOAD_COMPLETE");
  await app.haveFaults(fails("download"));
  await gateway.run({ ban });
  expect(gateway.getStatus().error).toEqual({ isFinal: false });
});

// With the threshold at 0.8 of the plan, 300 Mbps being bad and 800 good puts the plan above 375
// and at 1000 at most.
it.each([
  {
    when: "a slow line",
    told: [{ residentialGatewaySpeedTestFlag: 1, residentialGatewaySpeedTestResult: "Bad" }],
  },
  { when: "a line near its plan", downMbps: 800, told: [{ residentialGatewaySpeedTestResult: "Good" }] },
  { when: "a success that its screen reports", isOwnedByScreen: true, told: [] },
  { when: "a failed download", fault: fails("download"), told: [] },
  { when: "a failed upload", fault: fails("upload"), told: [{ residentialGatewaySpeedTestFlag: 0 }] },
])("tells analytics $told.length outcome of $when", async ({ downMbps, isOwnedByScreen, fault, told }) => {
  const { app, ban } = await janesGateway();
  if (downMbps) await app.control("line", { downMbps });
  if (fault) await app.haveFaults(fault);
  const sent = vi.spyOn(AnalyticsManager, "sendRNFormResponse");
  // Registered before the run, so the spy is removed even if an expectation fails and doesn't
  // count calls of the next case.
  onTestFinished(() => sent.mockRestore());
  await gateway.run({ ban, skipAnimWait: true, isOwnedByScreen, linkClickAnalytics: { linkName: "Go" } });
  // Fields that are not listed may differ, but the number of events must match, so an empty list
  // means that nothing was sent.
  expect(sent.mock.calls.map(([event]) => event?.optionalData)).toMatchObject(told);
});
