import { EditPaymentScreenName } from "@quarvel/features/payments/model";
import { rootNavigation } from "@quarvel/frame/navigation/root";

/** By its id: two stored methods can have one name. */
export function openEditPaymentMethodPage(method: { accountNumber: string; paymentMethodId: string }): void {
  rootNavigation.navigate(EditPaymentScreenName.EDIT_PAYMENT_METHODS, method);
}
