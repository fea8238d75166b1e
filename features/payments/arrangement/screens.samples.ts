/*
 * Lists arrangement screens with parameters to show them with.
 */
import type { ScreenSample } from "@quarvel/frame/navigation/screens";

const params = { accountNumber: "004419930", billDueDate: "2027-03-01", maxDate: "2099-03-24" };
/**
 * Lies after the bill's due date and before maxDate, so the approved screens show their
 * afterDueText.
 */
const request = { ...params, requestedPaymentDate: "2099-03-20" };

export default [
  { screen: "PaymentArrangementFlowStack", params, customer: "dana" },
  { screen: "PaymentArrangementDeclinedModal", params: request, customer: "dana" },
  { screen: "PaymentArrangementApprovedModal", params: request, customer: "dana" },
  { screen: "PaymentArrangementConfirmationScreen", params: request, customer: "dana" },
] satisfies ScreenSample[];
