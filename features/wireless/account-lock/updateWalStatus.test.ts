/*
 * Runs updateWalStatus in a test world whose lock service can lag and fail, to see how a lost
 * update is judged and that the next one is sent.
 */
import { API_ROUTES } from "@quarvel/core/config/routes";
import { failureFate } from "@quarvel/core/network";
import { startAs } from "@quarvel/testing/services";
import { expect, it } from "vitest";
import { WalStatus } from "./lock";
import { fetchLocks } from "./state";
import { updateWalStatus } from "./updateWalStatus";

const ban = "004417285";
const lock = () => updateWalStatus([{ ban, status: WalStatus.LOCKED }]);
const unlock = () => updateWalStatus([{ ban, status: WalStatus.UNLOCKED }]);
const UPDATE = API_ROUTES.PEMBERLO.updateSafeguardStatus;

// With a lag of 600 seconds the earlier unlock is still not visible to the look, so it can't judge
// and the fate is unknown. With 0 the answer shows the account unlocked, which proves that the
// lock wasn't made.
it.each([
  { when: "the service still answers as before the unlock", lagSeconds: 600, fate: "unknown" },
  { when: "the service has shown the unlock", lagSeconds: 0, fate: "notMade" },
])("a lost lock is $fate while $when, and the next press sends it", async ({ lagSeconds, fate }) => {
  const world = await startAs("jane");
  await lock();
  await world.control("lag", { seconds: lagSeconds });
  await unlock();
  await fetchLocks();
  // Only the update fails; the locks can still be read.
  await world.haveFaults({ route: `POST ${UPDATE}`, status: 503 });
  const [failure] = await lock();
  expect(failure && failureFate(failure)).toBe(fate);
  // Under the lag, too, the confirmed unlock must show in the list.
  const [, locks] = await fetchLocks();
  expect(locks?.accounts).toMatchObject([{ ban, status: WalStatus.UNLOCKED }]);

  // The last entry of the journal must be a success, so the retry really went out.
  await world.haveFaults();
  await lock();
  expect((await world.journal(UPDATE)).at(-1)).toMatchObject({ status: 200 });
});
