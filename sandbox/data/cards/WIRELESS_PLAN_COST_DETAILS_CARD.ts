/*
 * Breaks a line's monthly cost into charges, the device installment and a total. Amounts come in
 * cents and leave in dollars, so 4550 becomes 45.5. The total comes from monthlyCents, not from
 * adding up the rows, so both have to count the same charges.
 */
import type { CostDetailsData } from "@quarvel/features/wireless/plan";
import type { Card } from "../../frame/pages";
import { type Charge, monthlyCents, monthlyCharges, paymentsLeft } from "../wireless/lines";
import { shownLine, toSite } from "../wireless-dashboard/linePage";
import { words } from "../wireless-dashboard/words";

const card: Card = (call) => {
  const line = shownLine(call);
  const { overview: say, installments } = words[call.language];
  const cost = ({ name, cents }: Charge) => ({ title: name[call.language], amount: cents / 100 });
  const charges = monthlyCharges(line);
  // Without an installment, deviceItem is undefined and the filter below keeps all the charges.
  const installment = charges.find(({ kind }) => kind === "installment");
  return {
    costModifiers: charges.filter((charge) => charge !== installment).map(cost),
    deviceItem: installment && {
      ...cost(installment),
      description: installments.remaining(paymentsLeft(line)),
    },
    totalCharges: { title: say.total, amount: monthlyCents(line) / 100 },
    planOverviewCtas: [
      toSite(say.bill, "See_Your_Bill", `/acctmgmt/billandpay/bill?selectedAcct=${line.ban}`),
    ],
    legalText: say.legal,
  } satisfies CostDetailsData;
};

export default card;
