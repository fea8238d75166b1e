import { network } from "@quarvel/core/network";
import { isRecord, type ServiceResult } from "@quarvel/core/utils/pure";
import {
  ADD_OPTION_TYPE,
  type AddOption,
  FlowID,
  type PaymentMethodsAnswer,
  type PaymentProfile,
} from "@quarvel/features/payments/model";
import {
  CommonBillAndPaymentModule,
  billAndPaymentDispatch as dispatch,
  dispatchResult,
  setOneClickPaymentData,
  setPaymentMethodsData,
  setSelectedAccount,
} from "@quarvel/features/payments/state";
import { withChangedMethods } from "./confirmedChanges";
import { getFromPayments } from "./paymentRequest";

const isAddOption = (entry: PaymentProfile | AddOption): entry is AddOption =>
  "type" in entry && entry.type === ADD_OPTION_TYPE;

/** Loads an account's methods. What the pages read that add and manage them is about this account from then on, if still wanted. */
export async function getPaymentMethods(
  selectedAcct: string,
  flowType: FlowID,
  skipStoredProfiles: boolean,
  isWanted = () => true,
): Promise<ServiceResult<PaymentMethodsAnswer>> {
  const result = await getFromPayments<PaymentMethodsAnswer>("getPaymentMethods", {
    selectedAcct,
    flowType,
    skipStoredProfiles,
  });
  const [error, answer] = skipStoredProfiles ? result : withChangedMethods(selectedAcct, "to add to", result);
  if (error) return [error, undefined];

  const entries = answer.paymentMethods ?? [];
  const paymentMethods = entries.filter((entry): entry is PaymentProfile => !isAddOption(entry));
  if (flowType === FlowID.MANAGE_PAYMENT_METHODS) {
    const { labels, termsAndConditions, securityCardOnFileData } = answer;
    const stored = { paymentMethods, labels, termsAndConditions, securityCardOnFileData };
    dispatch(setPaymentMethodsData({ accountNumber: selectedAcct, ...stored }));
  }
  if (!isWanted()) return [undefined, answer];

  const paymentMethodPageList = entries.filter(isAddOption);
  dispatchResult({ ...answer, paymentMethodPageList });
  CommonBillAndPaymentModule.setSelectedAccountNumber(selectedAcct);

  if (flowType === FlowID.MANAGE_PAYMENT_METHODS) {
    dispatch(setOneClickPaymentData({ ...answer, labels: undefined, paymentMethods, paymentMethodPageList }));
    dispatch(setSelectedAccount({ accountNumber: selectedAcct, isDravielBan: isDravielBan(selectedAcct) }));
  }
  return [undefined, answer];
}

/** Whether the fixed-wireless billing system bills this account of the customer. */
export function isDravielBan(accountNumber: string): boolean {
  const association = network.networkConfig?.getUserProfileAccounts()?.accountAssociations?.[accountNumber];
  return isRecord(association) && Boolean(association.isDigitalCustomer);
}
