/*
 * Builds one carousel entry for each line of the account, with the line asked for in front. An
 * entry is the line's shared header plus its plan, account number, upgrade banner and plan button.
 */
import type { CarouselDevice, DevicesCarouselData } from "@quarvel/features/wireless/hub";
import type { Call } from "../../frame/routes";
import { lineHeaderOf, viewOf } from "../device-hub/view";
import { LINE_STATES } from "../services/lines";
import { linkClick } from "../services/reports";
import { isUpgradeOffered } from "../upgrade/eligibility";
import { lineState, linesOf, type WirelessLine } from "../wireless/lines";

export default function card(call: Call): DevicesCarouselData {
  const { line: asked, account, say } = viewOf(call);
  const device = (line: WirelessLine): CarouselDevice => {
    // An active line has no state text; any other state shows its wording from `LINE_STATES`.
    const state = lineState(call, line);
    const isReady = isUpgradeOffered(call, line);
    return {
      ...lineHeaderOf(call, line),
      planName: line.plan.name[call.language],
      subscriberNumberLabel: say("Number", "Número"),
      accountNumber: line.ban,
      upgradeEligibleBanner: isReady ? say("Ready to upgrade", "Listo para cambiar") : undefined,
      text: state === "active" ? undefined : LINE_STATES[state][call.language],
      manageDeviceButton: {
        title: say(`See plan for ${line.name}`, `Ver el plan de ${line.name}`),
        nativeFlowId: "wirelessPlanDetails",
        adb_reporting: linkClick("See plan", "/myquarvelapp/virtual/devicehub/plandetails"),
      },
    };
  };
  // The filter compares objects, so `asked` must be the very object that `linesOf` returns, or it
  // would appear twice. Lines A, B and C with B asked for give B, A, C.
  return { devices: [asked, ...linesOf(call, account).filter((line) => line !== asked)].map(device) };
}
