import { API_ROUTES } from "@quarvel/core/config/routes";
import { getAppSelector } from "@quarvel/core/store";
import { FlowID } from "@quarvel/features/payments/model";
import {
  billAndPaymentSelectedAccountSelector,
  cardFormPageSelector,
  paymentMethodsDataSelector,
  selectSelectedAccountNumber,
} from "@quarvel/features/payments/state";
import { startAs } from "@quarvel/testing/services";
import { expect, it } from "vitest";
import { getPaymentMethods } from "./getPaymentMethods";
import { fetchPaymentHistoryData, setAutoPayValue } from "./paymentsService";
import { deletePaymentMethodData } from "./storedMethodsService";

const JANE = "004417285";
const WES = "541210031";

it.each([
  { what: "a refusal inside a 200", body: { error: { errorId: "MSPMT_E300101" } }, message: "MSPMT_E300101" },
  { what: "one at the top of it", body: { errorId: "MSPMT_E300101" }, message: "MSPMT_E300101" },
  { what: "a refusal without a code", body: { accountNumber: JANE, error: "no" }, message: "" },
  { what: "an empty answer", body: "", message: "The answer does not confirm the change" },
])("takes $what for a failure", async ({ body, message }) => {
  const route = `POST ${API_ROUTES.PAYMENTS.manageAutoPayData}`;
  await startAs("jane", { faults: [{ route, body }] });
  const [error, answer] = await setAutoPayValue(JANE, false, undefined, undefined);
  expect([error?.message, answer]).toEqual([message, undefined]);
});

it("takes an empty record for a change that was made, but not for an account without payments", async () => {
  const { deleteMethod, paymentHistory } = API_ROUTES.PAYMENTS;
  const faults = [`POST ${deleteMethod}`, `GET ${paymentHistory}`].map((route) => ({ route, body: {} }));
  await startAs("jane", { faults });
  const [refusal] = await deletePaymentMethodData({ selectedAcct: JANE, paymentMethodId: `${JANE}-3` });
  expect(refusal).toBeUndefined();
  const [error] = await fetchPaymentHistoryData(JANE);
  expect(error?.message).toBe("The answer is empty");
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
