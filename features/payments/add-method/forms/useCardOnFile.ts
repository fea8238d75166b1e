/*
 * Offers to keep the typed card on file and, if the customer wants that, sends it. The form reads
 * `terms` to know whether there is an offer, and `save` has the shape that `useMethodForm` takes
 * as `afterSave`: it resolves to a warning, or to undefined when there is nothing to tell.
 */
import { mayHaveArrived } from "@quarvel/core/network";
import { useAppSelector } from "@quarvel/core/store";
import { addFlow } from "@quarvel/features/payments/add-flow";
import { useAsksForCardOnFile } from "@quarvel/features/payments/card-on-file";
import {
  FlowID,
  FlowType,
  PaymentEventTypes,
  PaymentMethodType,
  type TypedCard,
  termsOfOffer,
} from "@quarvel/features/payments/model";
import { addUpdateCardOnFile } from "@quarvel/features/payments/service";
import {
  billAndPaymentDispatch,
  billAndPaymentOneClickPaymentDataSelector,
  setOneClickPaymentData,
} from "@quarvel/features/payments/state";
import { useState } from "react";
import { text } from "../texts";

/** The card form's offer to an account without a card on file. `terms` is there while it is made. */
export function useCardOnFile(card: TypedCard) {
  const { accountNumber, flowID, flowType } = addFlow.useValue();
  const data = useAppSelector(billAndPaymentOneClickPaymentDataSelector);
  const [isWanted, setIsWanted] = useState(false);
  const isLacking = useAsksForCardOnFile({
    isDravielBan: flowType === FlowType.WBB,
    methodType: PaymentMethodType.CARD,
    securityCardOnFileData: data?.securityCardOnFileData,
  });
  // Autopay asks on its own page, and the payment data at hand may be another account's.
  const terms =
    isLacking && flowID !== FlowID.AUTOPAY
      ? termsOfOffer(
          data?.termsAndConditions,
          PaymentEventTypes.PAYMENT_UPON_CANCELLATION_AGREEMENT_AUTHORIZATION,
        )
      : undefined;

  async function save(nickname: string | undefined): Promise<string | undefined> {
    // No offer or no wish for it ends in undefined, just as success does, so the caller shows no
    // warning.
    if (!terms || !isWanted) return;
    const [error] = await addUpdateCardOnFile(
      accountNumber,
      terms.tncId,
      terms.customerAgreement,
      card,
      nickname,
    );
    // The failure is returned as words and not thrown, because the payment method itself was taken
    // by then. The key ends in "Open" if the request may have arrived, else in "Failed".
    if (error) return text(`addMethod.cardOnFile${mayHaveArrived(error) ? "Open" : "Failed"}`);
    // Replaces only the part that `useAsksForCardOnFile` reads above and keeps the rest of the
    // payment data.
    billAndPaymentDispatch(setOneClickPaymentData({ ...data, securityCardOnFileData: {} }));
  }

  return { terms, isWanted, setIsWanted, save };
}
