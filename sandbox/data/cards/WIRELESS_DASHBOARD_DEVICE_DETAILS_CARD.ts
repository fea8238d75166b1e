/*
 * Heads the wireless dashboard with the shown line's device, number and state, and names the plan
 * and device tabs below it. An upgrade tag is added when the line qualifies.
 */
import type { DeviceDetailsData } from "@quarvel/features/wireless/dashboard";
import type { Card } from "../../frame/pages";
import { standingOfLine } from "../household/status";
import { LINE_STATES } from "../services/lines";
import { linkClick } from "../services/reports";
import { devicePictureUrl } from "../shop/catalogue/devices";
import { isReadyToUpgrade } from "../upgrade/eligibility";
import { lineState } from "../wireless/lines";
import { DASHBOARD_URL, shownLine } from "../wireless-dashboard/linePage";
import { words } from "../wireless-dashboard/words";

const card: Card = (call) => {
  const line = shownLine(call);
  const say = words[call.language];
  const state = lineState(call, line);
  // The offer is limited to the primary line with an installment plan. The result may be a plain
  // missing value instead of `false`, so use it only as a condition.
  const isOffered = line.isPrimary && line.installments && isReadyToUpgrade(call, line);
  // For "plan" the page name becomes `wireless-dashboard-plan-tab`. The label is translated, but
  // the click uses the English tab name.
  const tab = (name: keyof typeof say.tabs) => ({
    pageName: `wireless-dashboard-${name}-tab`,
    label: say.tabs[name],
    linkClick: linkClick(`${words.en.tabs[name]}_Tab`, DASHBOARD_URL),
  });
  // Every state but active counts as suspended, including a line not yet activated. The `SUSPEND`
  // label is then replaced by the name of the actual state, so it must come after the general
  // labels; for an active line the spread adds nothing.
  return {
    device: {
      deviceName: line.device.name,
      phoneNumber: line.ctn,
      imageUrl: devicePictureUrl(call, line.device),
      equipmentCategory: line.device.category,
      isSuspended: state !== "active",
      pauseStatus: standingOfLine(call, line.ctn).status,
      stateLabels: {
        ...say.states,
        ...(state !== "active" && { SUSPEND: LINE_STATES[state][call.language] }),
      },
      upgrade: isOffered ? { tag: say.upgradeTag, text: say.upgradeText(line.device.name) } : undefined,
    },
    tabs: [tab("plan"), tab("device")],
  } satisfies DeviceDetailsData;
};

export default card;
