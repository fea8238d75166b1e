/*
 * Builds the record behind the bill card in the language of the call: its services, its wording
 * and two lists of actions, one that offers to set up AutoPay and one that offers to manage it.
 * The services are worked out from the call unless the caller hands over its own.
 */
import type { BillAction, BillCardData, BillService } from "@quarvel/features/bills/model";
import type { Call } from "../../frame/routes";
import { billServicesOf, impressionOf } from "./services";
import { words } from "./words";

/**
 * Callback names use the default type, while an app page and a web path state theirs.
 */
const action = (
  icon: BillAction["icon"],
  url: string,
  text: string,
  type: BillAction["type"] = "custom",
): BillAction => ({ icon, url, text, type });

/** The record that the classic card, the account tab's card and its details share. */
export function billCardOf(call: Call, services: BillService[] = billServicesOf(call)): BillCardData {
  const text = words[call.language];
  const details = action("BillDetailsIcon", "billDetailsCallback", text.billHistory);
  // Both lists end with these three, so a change here shows in each.
  const others = [
    action("ManagePaymentIcon", "managePaymentMethodsCallback", text.methods),
    action("PaymentHistoryIcon", "PaymentHistoryPage", text.paymentHistory, "native"),
    action("BillingSupportIcon", "/support/topic/my-account/", text.support, "web"),
  ];
  return {
    services,
    cardTitle: text.cardTitle,
    tooltip: text.tooltip,
    templateIndex: 1,
    adb_reporting: impressionOf("MY PAYMENTS", "Bill and payment"),
    redesignLabels: {
      billAndPayActionsList: [
        details,
        action("AutopaySetupIcon", "setUpAutoPayCallback", text.setUpAutopay),
        ...others,
      ],
      billAndPayAutopayActionsList: [
        details,
        action("MakePaymentIcon", "makePaymentCallback", text.pay),
        action("AutopaySetupIcon", "manageAutoPayCallback", text.manageAutopay),
        ...others,
      ],
    },
    billHistoryConfig: { approvedSlids: [] },
  };
}
