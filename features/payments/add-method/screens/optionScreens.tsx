/*
 * Three screens for adding a payment method put a list of options inside a Step. They differ in
 * where the options come from: the store, the route's parameters, or a fixed pair of ids. The last
 * two go through LinkingChoice, so they share their titles and test IDs.
 */
import { useAppSelector } from "@quarvel/core/store";
import { AddMethodId, type AddOption } from "@quarvel/features/payments/model";
import { addPaymentDataSelector } from "@quarvel/features/payments/state";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { AddPaymentMethodList } from "../options/AddPaymentMethodList";
import { Step } from "../Step";
import { text } from "../texts";
import { useLabel } from "../useLabel";

export function AddPaymentMethodMain() {
  // With no page data in the store, or no list in it, the screen still shows its titles over an
  // empty list.
  const options = useAppSelector(addPaymentDataSelector)?.paymentMethodPageList ?? [];
  return (
    <Step subTitle={text("addMethod.subTitle")} title={text("addMethod.title")}>
      <AddPaymentMethodList displayIcon paymentMethodList={options} />
    </Step>
  );
}

export const AddPaymentMethodLinkingPage = ({
  route,
}: ScreenProps<"makePaymentAddPaymentMethodLinkingPage">) => (
  <LinkingChoice options={route.params?.paymentMethodSubList ?? []} />
);

/** For a back end that lists no ways of its own to add a bank account. */
export function SelectLinkingMethodModal() {
  // The array order is the order handed to the list. The id is also part of the text key, so an id
  // added here needs a matching addMethod text.
  const ways = [AddMethodId.SIGN_INTO_BANK, AddMethodId.ENTER_BANK_INFO];
  return (
    <LinkingChoice
      options={ways.map((methodId) => ({ methodId, methodName: text(`addMethod.${methodId}`) }))}
    />
  );
}

function LinkingChoice({ options }: { options: AddOption[] }) {
  const label = useLabel();
  return (
    <Step
      subTitle={label("selectLinkingMethodSubTitle")}
      subTitleTestID="addPaymentMethodLinkingPageSubTitleTestID"
      title={label("selectLinkingMethodTitle")}
      titleTestID="addPaymentMethodLinkingPageTitleTestID"
    >
      <AddPaymentMethodList paymentMethodList={options} />
    </Step>
  );
}
