import { fill } from "@quarvel/features/bills/wording";
import { text } from "./texts";

// Every amount is a text, and shown as it is.

export interface BillPeriod {
  period: string;
  amount: string;
  nuance?: "lower" | "higher";
  amountChange?: string;
}

export interface Breakdown {
  headerText: string;
  headerAmount: string;
  showIcon?: boolean;
  items?: { description: string; amount: string }[];
}

export interface BilledCustomer {
  name: string;
  ctn: string;
  breakdowns: Breakdown[];
}

export interface BillActivity {
  /** Newest first. */
  billPeriods: BillPeriod[];
  /** Those of the newest period. */
  customers: BilledCustomer[];
}

const customerNames = [
  { name: "JANE SAMPLE", ctn: "5550100101" },
  { name: "THEO SAMPLE", ctn: "5550100102" },
];

const generateBreakdowns = (name: string): Breakdown[] => [
  {
    headerText: fill(text("billBreakdown.monthlyCharges"), { X: name }),
    headerAmount: "$35.99",
    showIcon: true,
  },
  { headerText: text("billBreakdown.taxes"), headerAmount: "$5.70", showIcon: true },
  {
    headerText: text("billBreakdown.companyFees"),
    headerAmount: "$4.10",
    items: [{ description: text("billBreakdown.regulatoryCost"), amount: "$3.49" }],
  },
];

/** The back end has no such record yet, which is why the page's flag is off. */
export const sampleBill = (): BillActivity => ({
  billPeriods: [
    { period: "Apr 14 - May 13", amount: "$120.60", nuance: "lower", amountChange: "$10.00" },
    { period: "Mar 14 - Apr 13", amount: "$130.35", nuance: "higher", amountChange: "$20.00" },
    { period: "Feb 14 - Mar 13", amount: "$110.99" },
  ],
  customers: customerNames.map((customer) => ({
    ...customer,
    breakdowns: generateBreakdowns(customer.name),
  })),
});
