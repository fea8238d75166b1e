/*
 * Invites the customer to trade in the selected line's device, and tells the card whether the
 * account is locked. A lock doesn't hide the card; it only changes `walStatus`.
 */
import type { DeviceUpgradeData } from "@quarvel/features/wireless/hub";
import type { Call } from "../../frame/routes";
import { viewOf } from "../device-hub/view";
import { hasUpgrades, upgradeUrl } from "../upgrade/eligibility";
import { canUpgrade } from "../wireless/lines";
import { lockOf } from "../wireless/lock";

export default function card(call: Call): DeviceUpgradeData | undefined {
  const { line, account, state, say, link } = viewOf(call);
  // One failed condition is enough to drop the card: the line must be active, its account must
  // have upgrades, the line must be able to upgrade, and no new device may be there yet.
  if (state !== "active" || !hasUpgrades(account) || !canUpgrade(line) || line.hasNewDevice) return undefined;
  return {
    title: say("Time for something new?", "¿Es hora de algo nuevo?"),
    body: say(
      `Trade in this ${line.device.name} and keep the number and the plan.`,
      `Canjea este ${line.device.name} y conserva el número y el plan.`,
    ),
    button: link("Upgrade device", "Cambiar de equipo", upgradeUrl(call, line)),
    walStatus: lockOf(call, account).isLocked ? "LOCKED" : "UNLOCKED",
  };
}
