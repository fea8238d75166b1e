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
const lost = { route: `POST ${API_ROUTES.PEMBERLO.updateSafeguardStatus}`, status: 503 };

it.each([
  { when: "the service still answers as before the unlock", lagSeconds: 600, fate: "unknown" },
  { when: "the service has shown the unlock", lagSeconds: 0, fate: "notMade" },
])("a lock that never arrived is $fate while $when", async ({ lagSeconds, fate }) => {
  const world = await startAs("jane");
  await lock();
  await world.control("lag", { seconds: lagSeconds });
  await unlock();
  await fetchLocks();
  await world.haveFaults(lost);
  const [failure] = await lock();
  expect(failure && failureFate(failure)).toBe(fate);
});
