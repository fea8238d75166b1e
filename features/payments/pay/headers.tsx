import { LinkPosition, PageName, PageUrl } from "@quarvel/core/analytics";
import { clearPaymentArrangementDate } from "@quarvel/features/payments/dates";
import { isPaying } from "@quarvel/features/payments/state";
import { CommonHeaderCancelButton } from "@quarvel/frame/navigation/headers/app-header";
import type { HeaderOptions } from "@quarvel/frame/navigation/headers/registry";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { text } from "./texts";

export function closeMakePaymentPage(): void {
  if (isPaying.value) return;
  clearPaymentArrangementDate();
  rootNavigation.goBack({
    linkClickData: {
      linkPosition: LinkPosition.BODY,
      linkName: "Cancel",
      linkDestinationUrl: PageUrl[PageName.ACCOUNT],
    },
  });
}

/** The page puts its service's name in the title's place once it knows it. */
export const makePaymentOptionsBuilder = (): HeaderOptions => ({
  title: text("oneClickPayment.title"),
  headerShown: true,
  headerBackButtonShown: true,
  headerRightShown: false,
  headerLeft: () => (
    <CommonHeaderCancelButton
      cancelText={text("oneClickPayment.headerCancelBtnLabel")}
      onPress={closeMakePaymentPage}
    />
  ),
});

export const paymentStatusOptionsBuilder = (): HeaderOptions => ({
  title: text("oneClickPayment.title"),
  headerShown: true,
  headerBackButtonShown: false,
  headerLeft: () => null,
  headerRightShown: false,
});
