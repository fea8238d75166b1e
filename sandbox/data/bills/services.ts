/*
 * Turns an account and its ledger into the service record that the bill cards show, with its
 * messages, links and AutoPay details. The billing service provides the base, and this code lays
 * card-specific fields over it. An account whose bill is combined with another gets extra fields
 * last, either a notice that the other account isn't linked or a split of the bill into wireless
 * and TV.
 */
import type { AutopayMethod, BillService } from "@quarvel/features/bills/model";
import type { Cta } from "@quarvel/features/payments/model";
import type { Call } from "../../frame/routes";
import type { Account } from "../customers";
import { billingServiceOf } from "../ledger/billingService";
import { COMBINED_TV_CENTS } from "../ledger/charges";
import { centsAfterScheduled, isAutopaid, ledgerOf, storedMethod } from "../ledger/ledger";
import { profileOf } from "../ledger/profiles";
import type { StoredMethod } from "../ledger/types";
import { amountOf } from "../ledger/wire";
import { dayText, words } from "./words";

export const BILL_PAGE = "/acctmgmt/billandpay/bill";
export const BILLS_PAGE = "/acctmgmt/passthrough/history";
export const BILLING_CENTER = "/acctmgmt/billing/mybillingcenter";

const cta = (title: string, url: string, nativeFlowId?: string): Cta => ({
  title,
  url,
  nativeFlowId,
  adb_reporting: { linkName: title, linkDestinationUrl: url },
});

export const impressionOf = (componentName: string, contentFriendlyName: string) => ({
  slotOrder: 1,
  componentOrder: 1,
  contentSystem: "FOLGRANE",
  contentFriendlyName,
  componentName,
});

/** An account with all that its bill cards show and lead to. */
export function billServiceOf(call: Call, account: Account): BillService {
  const text = words[call.language];
  const service = billingServiceOf(call, account, call.language);
  const ledger = ledgerOf(call, account);
  const method = storedMethod(ledger, ledger.autopayMethodId);
  // Without a stored AutoPay method, or without card details in its profile, both flags are
  // undefined.
  const { expired, abouttoexpire } = (method && profileOf(call, method).paymentMethodInfo?.ccInfo) ?? {};
  // A balance of exactly zero counts as a balance, not as credit.
  const isCredit = ledger.balanceCents < 0;
  // A cancelled account gets no AutoPay link, and a suspended one gets it only with a hold.
  const canHaveAutopay = account.status !== "cancelled" && (account.status !== "suspended" || account.hold);
  // Pages take the primary account when no parameter is given, so only other accounts name their
  // number.
  const page = (path: string) => (account.isPrimary ? path : `${path}?selectedAcct=${account.ban}`);

  // The order of the spreads matters. Fields after the base replace its own, and the combined part
  // comes last so that its message wins over the balance or credit text.
  return {
    ...service,
    paymentMessage: isCredit ? { text: text.credit, style: { color: "green" } } : { text: text.balance },
    autoPayDetails: method ? { ...service.autoPayDetails, expired, abouttoexpire } : { enrolled: false },
    accountBalanceSummaryDetails: {
      ...service.accountBalanceSummaryDetails,
      autopayResponse: method && autopayMethodOf(method),
    },
    paymentCTA: ledger.dueDay
      ? cta(text.pay, "/acctmgmt/passthrough/billandpay", "oneClickPayment")
      : undefined,
    viewBillCTA: cta(text.details, page(BILL_PAGE)),
    scheduledPaymentCTA: cta(text.managePayment, page(BILLING_CENTER)),
    autoPayCTA: canHaveAutopay
      ? {
          defaultUrl: { url: page(BILLING_CENTER) },
          defaultDomainUrl: { url: page(BILLING_CENTER) },
        }
      : undefined,
    viewAndDownloadBills: { url: page(BILLS_PAGE) },
    billingSupport: { url: "/support/topic/my-account/" },
    ...combinedPartOf(call, account),
  };
}

export const billServicesOf = (call: Call): BillService[] =>
  call.customer.accounts.map((account) => billServiceOf(call, account));

function combinedPartOf(call: Call, account: Account): Partial<BillService> {
  const text = words[call.language];
  const ledger = ledgerOf(call, account);
  if (account.combinedBill === "unlinked") {
    // A day is given only if AutoPay is on and scheduled payments leave something to pay.
    // Otherwise the notice stands without a sentence about AutoPay.
    const paysDay = isAutopaid(ledger) && centsAfterScheduled(ledger) > 0 ? ledger.dueDay : undefined;
    const autopay = paysDay ? [text.autopayPaysIt(dayText(paysDay, call.language))] : [];
    return {
      combinedIcon: "orangeTriangle",
      isCombinedBillUnlinked: true,
      // It takes the place of the bill's status, AutoPay's too.
      paymentMessage: { text: [text.unlinked, ...autopay].join(" ") },
    };
  }
  const [newest] = ledger.bills;
  // Spreading an empty object changes nothing, so an account without a combined bill, or without a
  // bill yet, keeps the plain record.
  if (!account.combinedBill || !newest) return {};

  const member = (serviceName: string, serviceIcon: BillService["serviceIcon"], cents: number) => ({
    accountNumber: account.ban,
    serviceName,
    serviceIcon,
    amount: amountOf(cents),
  });
  // TV is a fixed amount and wireless gets the rest, so the two add up to the bill.
  const services = [
    member(text.wireless, "wireless", newest.cents - COMBINED_TV_CENTS),
    member(text.tv, "internetAndHomeAndTv", COMBINED_TV_CENTS),
  ];
  return { innerServices: { primaryTitle: text.onThisBill, services } };
}

function autopayMethodOf(method: StoredMethod): AutopayMethod {
  // Only the last four digits are shown: 4821 becomes XXXXXX4821.
  const masked = `XXXXXX${method.lastFour}`;
  return method.kind === "card"
    ? { cardInfo: { cardType: method.network, cardNumber: masked } }
    : { bankAccountInfo: { accountType: method.accountType.toUpperCase(), bankAccountNumber: masked } };
}
