import { flagCallbacks, networkCallbacks } from "@quarvel/app/startup/callbacks";
import { appConfig } from "@quarvel/core/config";
import { featureFlagsManager } from "@quarvel/core/flags";
import { network } from "@quarvel/core/network";
import { onTestFinished } from "vitest";
import { enterWorld, leaveWorld, type Situation, type World } from "../world";

/**
 * Lets a test in Node call real services as this customer, or as a guest. Flags, network and login run; no feature's
 * module does, unless the test calls its `init` first.
 */
export function startAs(customer?: string, situation: Omit<Situation, "customer"> = {}): Promise<World> {
  onTestFinished(leaveWorld);
  return enterWorld({ ...situation, customer }, startServices);
}

async function startServices() {
  await appConfig.init();
  await featureFlagsManager.init({ ...flagCallbacks, onCachedFlagsLoaded: () => {} });
  await network.init(networkCallbacks);
}
