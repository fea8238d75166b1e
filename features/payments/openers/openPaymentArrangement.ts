import { getAppSelector } from "@quarvel/core/store";
import { paymentDateSection } from "@quarvel/features/payments/dates";
import { firstChoice } from "@quarvel/features/payments/methods";
import type { Cta } from "@quarvel/features/payments/model";
import { billAndPaymentOneClickPaymentDataSelector } from "@quarvel/features/payments/state";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { openOneClickPayment } from "./openOneClickPayment";

/** For who needs more time: the choice of a later day, over the payment that it is for. */
export async function openPaymentArrangement(
  accountNumber: string,
  fallbackCta?: Cta,
  isFromAnywhere = false,
): Promise<void> {
  const isOpen = await openOneClickPayment(
    accountNumber,
    undefined,
    undefined,
    undefined,
    fallbackCta,
    isFromAnywhere,
  );
  const data = getAppSelector(billAndPaymentOneClickPaymentDataSelector);
  if (!isOpen || !data) return;

  const section = paymentDateSection(data, {
    amountDue: data.amountToPay?.amountDue ?? "",
    methodType: firstChoice(data.paymentMethods)?.displayed.methodType,
    isRewardsPointsApplied: false,
  });
  // Else the payment page says why it has to be today.
  if (section.state !== "enabled") return;
  const { dueDay: billDueDate, latestDay: maxDate } = section;
  rootNavigation.navigate("PaymentArrangementFlowStack", { accountNumber, billDueDate, maxDate });
}
