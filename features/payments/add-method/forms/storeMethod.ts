import { NotConfirmed } from "@quarvel/core/network";
import { sendOrLook } from "@quarvel/core/sending";
import { getAppDispatch } from "@quarvel/core/store";
import { type ServiceResult, toErrorWithMessage, until } from "@quarvel/core/utils/pure";
import { individualId } from "@quarvel/features/payments/add-flow";
import { paymentApi } from "@quarvel/features/payments/methods";
import type {
  AddMethodAnswer,
  AddMethodRequest,
  PaymentProfile,
  TypedMethod,
} from "@quarvel/features/payments/model";
import { addPaymentMethod, getPaymentMethodsData } from "@quarvel/features/payments/service";

/** Has a method stored. Where the answer is lost or does not name it, the stored ones show it by its nickname. */
export async function storeMethod(request: AddMethodRequest): Promise<ServiceResult<AddMethodAnswer>> {
  const isIt = ({ methodName, shortCardNumber = "" }: PaymentProfile) =>
    methodName === request.paymentMethodName && numberOf(request).endsWith(shortCardNumber);

  const [error, answer] = await sendOrLook({
    name: { thing: `method ${request.accountNumber} ${numberOf(request).slice(-4)}`, wish: "store" },
    send: () => addAndName(request),
    look: () => storedMethodsOf(request),
    isMade: (stored) => stored.some(isIt),
    once: true,
  });
  if (error) return [error, undefined];
  return [undefined, Array.isArray(answer) ? { profile: answer.find(isIt) } : answer];
}

async function addAndName(request: AddMethodRequest): Promise<ServiceResult<AddMethodAnswer>> {
  const result = await addPaymentMethod(request, individualId());
  const [, answer] = result;
  return answer && !answer.profile ? [new NotConfirmed(), undefined] : result;
}

/** A purchase names no account, but its buyer. */
async function storedMethodsOf({
  accountNumber,
}: AddMethodRequest): Promise<ServiceResult<PaymentProfile[]>> {
  const { initiate } = paymentApi.endpoints.retrievePaymentMethods;
  const [error, answer] = accountNumber
    ? await getPaymentMethodsData(accountNumber)
    : await until(getAppDispatch()(initiate(undefined, { forceRefetch: true, subscribe: false })).unwrap());
  return error ? [toErrorWithMessage(error), undefined] : [undefined, answer.paymentMethods ?? []];
}

const numberOf = (method: TypedMethod): string =>
  "bankAccount" in method ? method.bankAccount.bankAccountNumber : method.creditOrDebitCard.cardNumber;
