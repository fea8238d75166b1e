/*
 * Shows how far the selected line has come in paying for its device. A line without installments
 * or without a purchase date has no card. Otherwise the title and the upgrade button are there in
 * any case, joined by a paid-off message or by the monthly amount and the plan's details.
 */
import type { InstallmentsData } from "@quarvel/features/wireless/hub";
import type { Call } from "../../frame/routes";
import { dollars } from "../bills/words";
import { perMonth, viewOf } from "../device-hub/view";
import { linkClick } from "../services/reports";
import { paymentsLeft } from "../wireless/lines";

export default function card(call: Call): InstallmentsData | undefined {
  const { line, say, date } = viewOf(call);
  const { installments, device } = line;
  const { boughtOn } = device;
  // Past this check both values are known to exist, which the date and the sums below rely on.
  if (!installments || !boughtOn) return undefined;
  const left = paymentsLeft(line);
  // Both outcomes spread this object, so a change here shows on paid-off and running plans alike.
  const always = {
    title: say("Installments", "Cuotas"),
    upgradeButton: {
      title: say("See upgrade options", "Ver opciones de cambio"),
      nativeFlowId: "earlyUpgradeStatus",
      accountNumber: line.ban,
      lineNumber: line.ctn,
      pageParams: { modalHeader: say("Upgrade options", "Opciones de cambio") },
      adb_reporting: linkClick("See upgrade options", "/myquarvelapp/virtual/devicehub/upgradeoptions"),
    },
  };
  // With nothing left to pay, the monthly amount and the plan details are left out, so the
  // customer doesn't see a balance of zero.
  if (left === 0) {
    const message = say(
      `Nothing more is due for this ${device.name}.`,
      `Ya no debes nada por este ${device.name}.`,
    );
    return { ...always, paidOff: { message } };
  }

  const { monthlyCents, count, paid } = installments;
  // The balance is worked out from the payments left, not from the price: 26 payments of 2500
  // cents leave 65000 cents.
  const [price, balance] = [dollars(device.priceCents), dollars(left * monthlyCents)];
  return {
    ...always,
    monthlyInstallment: perMonth(call, monthlyCents),
    paymentsLeft: {
      paymentsLeftAmount: left,
      paymentsLeftText: say(`of ${count} payments left`, `de ${count} pagos por hacer`),
    },
    planDetails: {
      buttonTitle: say("Installment plan details", "Detalles del plan de cuotas"),
      title: say(`${device.name}, bought ${date(boughtOn)}`, `${device.name}, comprado el ${date(boughtOn)}`),
      texts: [
        say(`${price} in ${count} payments, without interest.`, `${price} en ${count} pagos, sin intereses.`),
        say(`${paid} paid so far, ${balance} to go.`, `${paid} pagados hasta hoy, faltan ${balance}.`),
      ],
    },
  };
}
