/*
 * Lists the customer's active lines that can upgrade now or still have payments left, each with a
 * link that fits its case. At least one line must be ready to upgrade, or the card is dropped.
 */
import type { UpgradeDevice } from "@quarvel/features/account-overview/templates";
import { speaking } from "../../frame/language";
import type { Card } from "../../frame/pages";
import { clickOf, redirectTo } from "../overview/wording";
import { devicePictureUrl } from "../shop/catalogue/devices";
import { isUpgradeOffered, upgradePath } from "../upgrade/eligibility";
import { allLinesOf, lineState, paymentsLeft } from "../wireless/lines";

const card: Card = (call) => {
  const say = speaking(call);
  const lines = allLinesOf(call).filter(
    (line) => lineState(call, line) === "active" && (isUpgradeOffered(call, line) || paymentsLeft(line) > 0),
  );
  // With one line ready and another owing 5 payments, both are listed, the second as "5 payments
  // left". With only the second, nothing is shown.
  if (!lines.some((line) => isUpgradeOffered(call, line))) return undefined;
  const devices = lines.map((line): UpgradeDevice => {
    const isReady = isUpgradeOffered(call, line);
    // The path stays relative for the click report and for the installments link; only the upgrade
    // link gets the site put in front.
    const path = isReady ? upgradePath(line) : "/acctmgmt/wireless/installments";
    const left = paymentsLeft(line);
    return {
      device_ban: line.ban,
      device_name: line.device.name,
      device_owner: line.name,
      device_image: devicePictureUrl(call, line.device),
      device_status: isReady
        ? say("Upgrade now", "Cambiar ahora")
        : say(`${left} payments left`, `Faltan ${left} pagos`),
      dest_link: isReady ? redirectTo(call.site + path) : { href: path },
      adb_reporting: { gbl_click: clickOf("Upgrade device", path) },
    };
  });
  const card_eyebrow = { text: say("Time for something new?", "¿Es hora de algo nuevo?") };
  return { template: "DeviceUpgradeTemplate", data: { card_eyebrow, devices } };
};

export default card;
