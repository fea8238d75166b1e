/*
 * Tests what happens when a gateway status arrives after the networks were changed. askLate holds
 * a finished answer back until the test lets it through, so the order of events is fixed and not
 * left to timing.
 */
import type { GatewayStatus, WifiNetwork } from "@quarvel/features/home-network/names";
import { startAs } from "@quarvel/testing/services";
import { expect, it, vi } from "vitest";
import { enableGuestWifi } from "./gatewayService";
import { gatewayRecord, loadGatewayStatus, recordGateway } from "./statusRecords";

const HOME = "318820417";

const guestIn = (status?: GatewayStatus | null) => status?.networks?.GUEST;

/** Asks for the status. Its answer has come, but reaches the app only when the function is called. */
async function askLate() {
  // Kept before the spy takes its place; calling the global fetch inside the mock would call the
  // mock again.
  const { fetch } = globalThis;
  const isAnswered = Promise.withResolvers<void>();
  const isLetThrough = Promise.withResolvers<void>();
  const late = vi.spyOn(globalThis, "fetch").mockImplementation(async (url, init) => {
    const answer = await fetch(url, init);
    isAnswered.resolve();
    await isLetThrough.promise;
    return answer;
  });
  const status = loadGatewayStatus(HOME);
  // From here on the answer exists, so whatever the test changes next is surely newer.
  await isAnswered.promise;
  // Only requests made up to now are held back; later ones use the ordinary fetch.
  late.mockRestore();
  return () => {
    isLetThrough.resolve();
    return status;
  };
}

it("a status that was asked for before a change doesn't undo it", async () => {
  await startAs("jane");
  const networks = (await loadGatewayStatus(HOME))?.networks;
  const older = await askLate();
  recordGateway(HOME, {
    networks: { ...networks, GUEST: { ...networks?.GUEST, enabled: false } as WifiNetwork },
  });
  // The record's networks differ from those seen at the start of this load, so it drops its own.
  await older();
  expect(guestIn(gatewayRecord(HOME))).toMatchObject({ enabled: false });
});

it("a look after a lost change sees it, though an older status comes in between", async () => {
  await startAs("jane");
  await loadGatewayStatus(HOME);
  const older = await askLate();
  await enableGuestWifi(false, HOME);
  const look = await askLate();
  await older();
  expect(guestIn(await look())).toMatchObject({ enabled: false });
});
