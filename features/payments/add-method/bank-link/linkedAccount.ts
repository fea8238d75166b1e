import { sessionDelay, sessionValue } from "@quarvel/core/session";
import { type LinkedAccount, TrustlyStatusCode } from "@quarvel/features/payments/model";
import { getTrustlyLimitedData } from "@quarvel/features/payments/service";
import {
  billAndPaymentDispatch as dispatch,
  setLimitedPaymentDataFailureCount,
  setTrustlyFailureCount,
} from "@quarvel/features/payments/state";
import { reportLinkOutcome, TrustlyErrorMessage } from "./linkOutcome";

const MAX_LIMITED_PAYMENT_DATA_FAILURE_COUNT = 3;
const PAUSE_MS = 1000;

/** What the last link has brought. It can be paid with, so it stays out of the store and of routes. */
export const bankLink = sessionValue<{ transactionUrl?: string; account?: LinkedAccount }>(() => ({}));

/** The bank needs a moment after the sign-in, so a failure is tried again. Says whether the account arrived. */
export async function loadLinkedAccount(accountNumber: string, signal: AbortSignal): Promise<boolean> {
  const { transactionUrl = "" } = bankLink.value;
  for (let failures = 1; !signal.aborted; failures++) {
    const [error, answer] = await getTrustlyLimitedData(accountNumber, transactionUrl);
    if (signal.aborted) break;
    if (answer?.bankAccount?.bankAccountNumber) {
      bankLink.value = { account: { bankName: answer.bankName ?? "", bankAccount: answer.bankAccount } };
      dispatch(setLimitedPaymentDataFailureCount(0));
      dispatch(setTrustlyFailureCount(0));
      reportLinkOutcome(TrustlyStatusCode.SUCCESS_STATUS);
      return true;
    }
    dispatch(setLimitedPaymentDataFailureCount(failures));
    if (failures === MAX_LIMITED_PAYMENT_DATA_FAILURE_COUNT) {
      reportLinkOutcome(TrustlyStatusCode.ERROR_STATUS, error ?? { message: TrustlyErrorMessage.EMPTY });
      break;
    }
    await sessionDelay(PAUSE_MS);
  }
  return false;
}
