/*
 * Waits for the account of a finished bank link and moves on without a press. Each focus starts a
 * load for the add flow's account, whose answer picks the form for the linked account or the
 * failure page; losing focus aborts it.
 */
import { addFlow } from "@quarvel/features/payments/add-flow";
import { AddPaymentMethodStackScreenName as Screen } from "@quarvel/features/payments/model";
import { LoadingIndicator } from "@quarvel/ui/design-system/animation";
import { Notice } from "@quarvel/ui/page-pieces";
import { StackActions, useFocusEffect, useNavigation } from "@react-navigation/native";
import { useCallback } from "react";
import { loadLinkedAccount } from "../bank-link/linkedAccount";
import { Step } from "../Step";
import { text } from "../texts";

export function BankLoadingScreen() {
  const navigation = useNavigation();
  useFocusEffect(
    useCallback(() => {
      const visit = new AbortController();
      loadLinkedAccount(addFlow.value.accountNumber, visit.signal).then((hasArrived) => {
        const next = hasArrived ? Screen.PAY_WITH_BANK_ACCOUNT : Screen.ADD_PAYMENT_METHOD_ERROR;
        // A load can still settle after the customer has left, and must not change the stack then.
        // Replacing keeps this waiting page out of the way back.
        if (!visit.signal.aborted) navigation.dispatch(StackActions.replace(next));
      });
      return () => visit.abort();
    }, [navigation]),
  );

  return (
    <Step>
      <Notice
        isCentred
        picture={<LoadingIndicator />}
        description={text("addMethod.linkingText")}
        title={text("addMethod.linking")}
      />
    </Step>
  );
}
