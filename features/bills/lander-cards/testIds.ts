import { createIdsMap, getGeneratedTestID } from "@quarvel/core/utils/pure";

const autoPay = (name: string) => getGeneratedTestID(`auto_pay_${name}`, "auto_pay");

export const autoPayTestIds = {
  autoPayCard: autoPay("card"),
  autoPayIcon: autoPay("icon"),
  autoPayMainTitle: autoPay("main_title"),
  autoPayPaymentMethodSubtitle: autoPay("payment_method_subtitle"),
  autoPayPaymentMethodIcon: autoPay("payment_method_icon"),
  autoPayPaymentMethod: autoPay("payment_method"),
  autoPayChevronIcon: autoPay("chevron_icon"),
  autoPayAlertStatus: autoPay("alert_status"),
};

const history = (name: string) =>
  getGeneratedTestID(`account_lander_bill_history_${name}`, "account_lander_bill_history");

export const accountLanderBillHistoryTestIds = {
  accountLanderBillHistoryCard: history("card"),
  accountLanderBillHistoryTitle: history("title"),
  accountLanderBillHistoryDeltaIcon: history("delta_icon"),
  accountLanderBillHistoryDeltaText: history("delta_text"),
  accountLanderBillHistoryChevronIcon: history("chevron_icon"),
  accountLanderBillHistoryBillAmount: history("bill_amount"),
};

export const BillsNavigationCardTestIds = createIdsMap(["ctaButton"], "BillsNavigationCard");
