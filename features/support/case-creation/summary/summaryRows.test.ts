/*
 * Checks that a payment's amount reads the same in its summary row whether the facts hold it as
 * text or as a number.
 */
import { PaymentId, type Step } from "@quarvel/features/support/case-names";
import { expect, it } from "vitest";
import type { Answers } from "../answers";
import { summaryRows } from "./summaryRows";

const step: Step = {
  rows: [
    { id: PaymentId.PAYMENT_AFFECTED, title: "Payment", payment: { key: "amount", format: "CURRENCY" } },
  ],
};

// The number 50.5 gains its second decimal before formatting; turned into plain text it would be
// "50.5".
it.each(["50.50", 50.5])("shows the payment's amount %j as $50.50", (amount) => {
  const payment = { amount, paymentDetail: "Visa", methodDetail: "4242" };
  const answers: Answers = new Map([["payment", { title: "$50.50", facts: { payment } }]]);
  expect(summaryRows(step, answers)).toMatchObject([
    { value: "$50.50", valueDetails: ["Visa ending in 4242"] },
  ]);
});
