/*
 * Shows how far the shown line's device is paid off and what remains, with buttons for upgrading
 * and for the plan's details. A device with nothing left to pay gets a short text instead of the
 * progress figures.
 */
import type { InstallmentsData } from "@quarvel/features/wireless/dashboard";
import { accountOfLine } from "../../frame/guards";
import type { Card } from "../../frame/pages";
import { dollars } from "../bills/words";
import { linkClick } from "../services/reports";
import { hasUpgrades, isReadyToUpgrade, upgradeUrl } from "../upgrade/eligibility";
import { canUpgrade, lineState, paymentsLeft } from "../wireless/lines";
import { shownLine, toSite } from "../wireless-dashboard/linePage";
import { words } from "../wireless-dashboard/words";

const card: Card = (call): InstallmentsData => {
  const line = shownLine(call);
  const { installments, device } = line;
  const { installments: say, plan } = words[call.language];
  const left = paymentsLeft(line);
  // On a locked account it leads to the lock.
  const hasUpgrade =
    hasUpgrades(accountOfLine(call.customer, line.ctn)) &&
    canUpgrade(line) &&
    lineState(call, line) === "active";
  // Built before the early return below because both results spread it in: a paid-off device can
  // still offer its upgrade and details. Without installments there are no details.
  const actions = {
    upgrade: hasUpgrade ? toSite(say.upgrade, "Upgrade_Device", upgradeUrl(call, line)) : undefined,
    details: installments && {
      title: say.details,
      cta: { nativeFlowId: "earlyUpgradeStatus", pageParams: { modalHeader: say.details } },
      linkClick: linkClick("Installment_Details", "/myquarvelapp/virtual/services/wireless/installments"),
    },
  };
  // Two cases end here: a plan with no payments left reads as paid off, and a device without a
  // plan as bought outright.
  if (!installments || left === 0) {
    const title = (installments ? say.paidOff : say.outright)(device.name);
    return { hasInstallments: false, labels: { title, subtitle: say.nothingDue }, ...actions };
  }

  const { monthlyCents, paid, count, upgradeAfter } = installments;
  // These strings are used both inside the texts and as their highlights, so the two match
  // exactly. At 2500 cents with 16 payments left, the balance is 40000 cents.
  const [amount, balance] = [dollars(monthlyCents) + plan.priceSuffix, dollars(monthlyCents * left)];
  // The payments split into two stretches at `upgradeAfter`. With 36 payments, a split at 18 and
  // 20 paid, the first is 18 of 18 and the second 2 of 18. With 10 paid they are 10 and 0;
  // `Math.min` and `Math.max` keep either from overflowing or going negative.
  return {
    hasInstallments: true,
    labels: {
      // The page's head says so of the customer's own line.
      banner: !line.isPrimary && isReadyToUpgrade(call, line) ? say.banner : undefined,
      title: say.title(amount, device.name),
      titleHighlight: amount,
      subtitle: say.subtitle(balance),
      subtitleHighlight: balance,
      paid: say.paid(paid, count),
      remaining: say.remaining(left),
    },
    stretches: [
      { payments: upgradeAfter, paid: Math.min(paid, upgradeAfter) },
      { payments: count - upgradeAfter, paid: Math.max(paid - upgradeAfter, 0) },
    ],
    ...actions,
  };
};

export default card;
