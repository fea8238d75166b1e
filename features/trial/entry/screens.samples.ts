/*
 * Pairs screens with the params they open with; `satisfies` checks the entries against
 * `ScreenSample` while the array keeps its own narrower type.
 */
import type { ScreenSample } from "@quarvel/frame/navigation/screens";

const userDetails = { firstName: "Maya", lastName: "Torres", city: "Austin", state: "TX", zip: "78704" };

export default [
  { screen: "TryQuarvelConfirmRegistration", params: { userDetails } },
  { screen: "TryQuarvelEsimActivationError", params: { isRetryEnabled: true, isInstallationError: true } },
  { screen: "TryQuarvelTutorial", params: { screenData: 1 } },
] satisfies ScreenSample[];
