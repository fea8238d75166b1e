/*
 * Runs the payment calls against started test services, where faults replace a route's answer or
 * cut a field out of it. The first tests follow a raw body through the refusal checks to the pair
 * of error and answer; the later ones check what is laid over a payment's data and what lands in
 * the store. The store is shared with the code under test, so a test can fill it before a call and
 * read it afterwards.
 */
import { API_ROUTES } from "@quarvel/core/config/routes";
import { getAppSelector } from "@quarvel/core/store";
import { FlowID } from "@quarvel/features/payments/model";
import {
  billAndPaymentDispatch,
  billAndPaymentSelectedAccountSelector,
  cardFormPageSelector,
  paymentMethodsDataSelector,
  selectSelectedAccountNumber,
  setBillAndPaymentCardData,
} from "@quarvel/features/payments/state";
import { startAs } from "@quarvel/testing/services";
import { expect, it } from "vitest";
import { getPaymentMethods } from "./getPaymentMethods";
import {
  addPaymentMethod,
  fetchPaymentHistoryData,
  getOneClickPaymentData,
  getTrustlyRequestSignature,
  setAutoPayValue,
} from "./paymentsService";
import { deletePaymentMethodData } from "./storedMethodsService";

const JANE = "004417285";
const WES = "541210031";
const CARD = { cardNumber: "4111111111111111", expires: "12/30", securityCode: "123", zipCode: "78701" };

// An error object is itself the refusal, an errorId at the top makes the whole answer one, and an
// error that is a bare word becomes a refusal without fields, hence the empty message.
it.each([
  { what: "a refusal inside a 200", body: { error: { errorId: "MSPMT_E300101" } }, message: "MSPMT_E300101" },
  { what: "one at the top of it", body: { errorId: "MSPMT_E300101" }, message: "MSPMT_E300101" },
  { what: "a refusal without a code", body: { accountNumber: JANE, error: "no" }, message: "" },
])("takes $what for a failure", async ({ body, message }) => {
  const route = `POST ${API_ROUTES.PAYMENTS.manageAutoPayData}`;
  await startAs("jane", { faults: [{ route, body }] });
  const [error, answer] = await setAutoPayValue(JANE, false, undefined, undefined);
  expect([error?.message, answer]).toEqual([message, undefined]);
});

// The first two bodies carry no error, so a change without content counts as made. The blank error
// in the third is dropped as saying nothing, but that it came at all leaves a change unconfirmed.
it.each([
  { body: "", change: "made" },
  { body: {}, change: "made" },
  { body: { error: { errorId: "", causes: [] } }, change: "open" },
])(
  "after $body a change is $change, a checked card good and a question unanswered",
  async ({ body, change }) => {
    const { PAYMENTS } = API_ROUTES;
    const changes = [PAYMENTS.addPaymentMethod, PAYMENTS.deleteMethod, PAYMENTS.manageAutoPayData];
    const questions = [PAYMENTS.paymentHistory, PAYMENTS.trustlyRequestSignature];
    await startAs("jane", { faults: [...changes, ...questions].map((route) => ({ route, body })) });
    const failures = await Promise.all([
      addPaymentMethod({ creditOrDebitCard: CARD, accountNumber: JANE, flowType: 1, storePayment: false }),
      deletePaymentMethodData({ selectedAcct: JANE, paymentMethodId: `${JANE}-3` }),
      setAutoPayValue(JANE, false, undefined, undefined),
      fetchPaymentHistoryData(JANE),
      getTrustlyRequestSignature(JANE),
    ]);
    const open = change === "open" ? "The answer does not confirm the change" : undefined;
    const empty = "The answer is empty";
    // Same order as the calls. The card check passes in each case, and the signature fails like
    // the history although it goes by POST, because it is sent as a question and so needs content.
    expect(failures.map(([error]) => error?.message)).toEqual([undefined, open, open, empty, empty]);
  },
);

it("knows the account of a payment whose data do not tell it, but what it owes from them alone", async () => {
  const faults = [{ route: `GET ${API_ROUTES.PAYMENTS.oneClickPayment}`, without: ["service"] }];
  await startAs("jane", { faults });
  const isPastDue = true;
  const card = {
    accountNumber: JANE,
    serviceName: "Our phones",
    amount: { amountDue: "500.00", currency: "$" },
  };
  billAndPaymentDispatch(setBillAndPaymentCardData({ services: [{ ...card, isPastDue }] }));
  const [, data] = await getOneClickPaymentData(JANE);
  // The name comes from the bill card, but the amount is the payment's own 184.37 and not the
  // card's 500.00.
  expect(data?.service).toMatchObject({ ...card, amount: { amountDue: "184.37" } });
  expect(data?.service?.isPastDue).toBeUndefined();

  const [, other] = await getOneClickPaymentData("318820417");
  expect(other?.service).toMatchObject({ serviceName: "Internet & Home Phone", isDravielBan: false });
});

it("stores the forms for every flow, and the methods and the account only for managing them", async () => {
  await startAs("wes");
  await getPaymentMethods(WES, FlowID.AUTOPAY, false);
  expect(getAppSelector(cardFormPageSelector)).toBeDefined();
  expect(getAppSelector(selectSelectedAccountNumber)).toBe(WES);
  expect(getAppSelector(paymentMethodsDataSelector(WES))).toBeUndefined();
  expect(getAppSelector(billAndPaymentSelectedAccountSelector)).toBeUndefined();

  // Runs in the same store as the call above, so the checks for undefined have to come before it.
  await getPaymentMethods(WES, FlowID.MANAGE_PAYMENT_METHODS, false);
  expect(getAppSelector(paymentMethodsDataSelector(WES))?.paymentMethods).toMatchObject([
    { methodType: "CARD" },
  ]);
  expect(getAppSelector(billAndPaymentSelectedAccountSelector)).toEqual({
    accountNumber: WES,
    isDravielBan: true,
  });
});
