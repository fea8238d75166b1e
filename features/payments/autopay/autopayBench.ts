import { Tempo } from "@quarvel/core/utils/pure";
import { getOneClickPaymentData, sendPayment } from "@quarvel/features/payments/service";

// What the tests and the sheet of AutoPay do with it.

/** Both are jane's. */
export const [ENROLLED, NOT_ENROLLED] = ["004417285", "318820417"];

/** Has the whole bill of the account without AutoPay paid some days after it is due, and answers the account's record. */
export async function arrangePayment(daysAfterDue: number) {
  const [, before] = await getOneClickPaymentData(NOT_ENROLLED);
  const dueDay = Tempo.serverDay(before?.accountBalanceResponse?.billDueDate) ?? "";
  const [refused] = await sendPayment({
    accountList: [{ accountNumber: NOT_ENROLLED, amount: before?.amountToPay }],
    paymentMethod: { profile: before?.paymentMethods?.[0] },
    termsAndConditions: { tncId: "OF-4", customerAgreement: "Y" },
    paymentDate: Tempo.addDays(dueDay, daysAfterDue),
  });
  if (refused) throw refused;
  const [, after] = await getOneClickPaymentData(NOT_ENROLLED);
  return after?.service;
}
