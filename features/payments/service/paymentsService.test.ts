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
  fetchPaymentHistoryData,
  getOneClickPaymentData,
  getTrustlyRequestSignature,
  setAutoPayValue,
} from "./paymentsService";
import { deletePaymentMethodData } from "./storedMethodsService";

const JANE = "004417285";
const WES = "541210031";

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

it.each(["", {}, { error: { errorId: "", causes: [] } }])(
  "takes %o for a change that was made, but for no answer to a question",
  async (body) => {
    const { deleteMethod, manageAutoPayData, paymentHistory, trustlyRequestSignature } = API_ROUTES.PAYMENTS;
    const routes = [deleteMethod, manageAutoPayData, paymentHistory, trustlyRequestSignature];
    await startAs("jane", { faults: routes.map((route) => ({ route, body })) });
    const failures = await Promise.all([
      deletePaymentMethodData({ selectedAcct: JANE, paymentMethodId: `${JANE}-3` }),
      setAutoPayValue(JANE, false, undefined, undefined),
      fetchPaymentHistoryData(JANE),
      getTrustlyRequestSignature(JANE),
    ]);
    const empty = "The answer is empty";
    expect(failures.map(([error]) => error?.message)).toEqual([undefined, undefined, empty, empty]);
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

  await getPaymentMethods(WES, FlowID.MANAGE_PAYMENT_METHODS, false);
  expect(getAppSelector(paymentMethodsDataSelector(WES))?.paymentMethods).toMatchObject([
    { methodType: "CARD" },
  ]);
  expect(getAppSelector(billAndPaymentSelectedAccountSelector)).toEqual({
    accountNumber: WES,
    isDravielBan: true,
  });
});
