import type { PaymentAnswer } from "@quarvel/features/payments/model";
import { expect, it } from "vitest";
import { judged, outcomeOf } from "./paymentOutcome";

const billingInfoAmountPaid = { amountDue: "184.37" };

it.each<{ answer: PaymentAnswer; kind: string }>([
  { answer: { paymentStatus: "Posted" }, kind: "accepted" },
  { answer: { paymentStatus: "PENDING", billingInfoAmountPaid }, kind: "accepted" },
  { answer: { paymentStatus: "Failed", billingInfoAmountPaid }, kind: "refused" },
  { answer: { paymentStatus: "DECLINED", responseCode: "1" }, kind: "refused" },
  { answer: { paymentStatus: "Cancelled", billingInfoAmountPaid }, kind: "refused" },
  { answer: { paymentStatus: "Error", billingInfoAmountPaid }, kind: "unknown" },
])("$answer is $kind", ({ answer, kind }) => expect(outcomeOf(judged([undefined, answer])).kind).toBe(kind));
