import { NotConfirmed } from "@quarvel/core/network";
import { sendOrLook } from "@quarvel/core/sending";
import { askAnew } from "@quarvel/core/store";
import type { ServiceResult } from "@quarvel/core/utils/pure";
import { individualId } from "@quarvel/features/payments/add-flow";
import { isSameMethod, paymentApi } from "@quarvel/features/payments/methods";
import {
  type AddMethodAnswer,
  type AddMethodRequest,
  PaymentMethodType,
  type PaymentProfile,
  type TypedMethod,
} from "@quarvel/features/payments/model";
import { addPaymentMethod, getPaymentMethodsData, keepMethods } from "@quarvel/features/payments/service";
import { reloadStoredMethods } from "@quarvel/features/payments/stored-methods";

/**
 * Has a method stored. Where the answer is lost or does not name it, the stored ones show it: by its number's end, since
 * another try may give it another nickname, and as none that its opener listed already.
 */
export async function storeMethod(
  request: AddMethodRequest,
  listed: PaymentProfile[],
): Promise<ServiceResult<AddMethodAnswer>> {
  const { methodType, lastFour } = marksOf(request);
  const newIn = (stored: PaymentProfile[], before: PaymentProfile[] = []) =>
    stored.find(
      (method) =>
        isUsable(method) &&
        method.methodType === methodType &&
        method.shortCardNumber === lastFour &&
        !before.some((each) => isListedAs(each, method)),
    );

  const thing = `new ${methodType} ${lastFour} of ${request.accountNumber}`;
  const result = await sendOrLook({
    name: { thing, wish: "store" },
    send: () => addAndName(request),
    look: () => storedMethodsOf(request),
    before: listed.map(withMarks).filter(isUsable),
    isMade: (stored, before) => newIn(stored, before) !== undefined,
    answerOf: (stored, before) => ({ profile: newIn(stored, before) }),
    once: true,
    isSlow: true,
  });
  const added = result[1]?.profile;
  if (added && request.accountNumber) keepAdded(thing, request.accountNumber, added);
  return result;
}

/** Billing may list it only after a while: who misses a card there adds it again. */
function keepAdded(thing: string, accountNumber: string, added: PaymentProfile): void {
  const isIt = (method: PaymentProfile) => isSameMethod(method, added);
  keepMethods(accountNumber, {
    thing,
    isMade: (methods) => methods.some(isIt),
    lay: (methods) => (methods.some(isIt) ? methods : [added, ...methods]),
    askAgain: () => reloadStoredMethods(accountNumber),
  });
}

/** A renewed card keeps the number of the expired one, which may be listed still. */
const isUsable = ({ expired }: PaymentProfile) => !expired;

/** Without an id, a card would pass for the one that renews it before it expires. */
const isListedAs = (listed: PaymentProfile, method: PaymentProfile) =>
  isSameMethod(listed, method) &&
  (Boolean(listed.paymentMethodId) || listed.methodName === method.methodName);

/** Stored methods may have their number and whether they have expired only among their details. */
function withMarks(method: PaymentProfile): PaymentProfile {
  const { ccInfo, bankInfo } = method.paymentMethodInfo ?? {};
  const number = ccInfo?.cardNumber || bankInfo?.bankAccountNumber;
  return {
    ...method,
    shortCardNumber: method.shortCardNumber || number?.slice(-4),
    expired: method.expired ?? ccInfo?.expired,
  };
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
  const [error, answer] = accountNumber
    ? await getPaymentMethodsData(accountNumber)
    : await askAnew(paymentApi.endpoints.retrievePaymentMethods, undefined);
  return error ? [error, undefined] : [undefined, (answer.paymentMethods ?? []).map(withMarks)];
}

const marksOf = (method: TypedMethod) =>
  "bankAccount" in method
    ? {
        methodType: PaymentMethodType.BANKACCOUNT,
        lastFour: method.bankAccount.bankAccountNumber.slice(-4),
      }
    : { methodType: PaymentMethodType.CARD, lastFour: method.creditOrDebitCard.cardNumber.slice(-4) };
