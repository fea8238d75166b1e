/*
 * Serves two purposes on one route, told apart by the flow ID in its params. For managing, it
 * lists the account's stored methods with the ways to add another below, and begins an add flow
 * whose success callback shows a toast and fetches the methods anew. For a payment,
 * SelectPaymentMethod does the choosing and the page closes when that is done.
 */
import { getAppSelector, useAppSelector } from "@quarvel/core/store";
import { beginAddFlow } from "@quarvel/features/payments/add-flow";
import { SelectPaymentMethod } from "@quarvel/features/payments/methods";
import { FlowID } from "@quarvel/features/payments/model";
import { showGeneralErrorToast, showPaymentToast } from "@quarvel/features/payments/parts";
import { getPaymentMethods } from "@quarvel/features/payments/service";
import { addPaymentDataSelector, selectSelectedAccountNumber } from "@quarvel/features/payments/state";
import { reportStoredMethodsPage, StoredMethods } from "@quarvel/features/payments/stored-methods";
import { useOwnPage } from "@quarvel/frame/navigation/own-page";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { Text } from "@quarvel/ui/design-system/text";
import { Space } from "@quarvel/ui/design-system/tokens";
import { useFocusEffect } from "@react-navigation/native";
import { useCallback } from "react";
import { StyleSheet } from "react-native";
import { AddPaymentMethodList } from "../options/AddPaymentMethodList";
import { Step } from "../Step";
import { text } from "../texts";

/** The newer look chooses a payment's method and manages the stored ones on one page. */
export function SelectPaymentMethodPage({ route: { params } }: ScreenProps<"selectPaymentMethodPage">) {
  // Without params the page chooses a method. pop takes away the route in front, which need not be
  // this page by the time onDone comes, hence goOnInFront around it.
  const { goOnInFront } = useOwnPage();
  return (
    <Step>
      {params?.flowID === FlowID.MANAGE_PAYMENT_METHODS ? (
        <ManagedMethods accountNumber={params.accountNumber} />
      ) : (
        <SelectPaymentMethod onDone={() => goOnInFront(() => rootNavigation.pop())} />
      )}
    </Step>
  );
}

function ManagedMethods({ accountNumber }: { accountNumber: string }) {
  // Without page data the list is empty, which also hides the heading over it.
  const options = useAppSelector(addPaymentDataSelector)?.paymentMethodPageList ?? [];
  // Runs at each focus, so coming back from a form reports the page again and begins a fresh add
  // flow. useCallback keeps it from running at each render while the page stays in front; another
  // account number does run it again.
  useFocusEffect(
    useCallback(() => {
      reportStoredMethodsPage();
      beginAddFlow({
        flowID: FlowID.MANAGE_PAYMENT_METHODS,
        accountNumber,
        onSuccess: () => showAdded(accountNumber),
      });
    }, [accountNumber]),
  );

  return (
    <>
      <StoredMethods accountNumber={accountNumber} />
      {options.length > 0 && (
        <Text
          accessibilityRole="header"
          customStyle={styles.add}
          styleName="headingSmBold"
          text={text("addMethod.title")}
        />
      )}
      <AddPaymentMethodList displayIcon paymentMethodList={options} />
    </>
  );
}

/**
 * The toast comes before the fetch, so the customer hears of the success without waiting for the
 * list.
 */
async function showAdded(accountNumber: string) {
  showPaymentToast("success", { title: text("addMethod.added") });
  // Reads the store when it is called, not when the fetch starts, so it notices that another
  // account has been selected meanwhile.
  const isWanted = () => getAppSelector(selectSelectedAccountNumber) === accountNumber;
  // The error comes first in the result. A failed refresh gets a toast of its own and takes
  // nothing back: the method has been added.
  const [error] = await getPaymentMethods(accountNumber, FlowID.MANAGE_PAYMENT_METHODS, false, isWanted);
  if (error) showGeneralErrorToast();
}

const styles = StyleSheet.create({ add: { marginTop: Space.lg, marginBottom: Space.sm } });
