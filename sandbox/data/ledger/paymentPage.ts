/*
 * Works out what a customer may pay on an account, and builds the whole payment page from it. The
 * limits come from the ledger in cents and days, and the page turns them into the app's formats
 * and adds the stored methods, the terms, a status notice and fixed analytics. The ledger is asked
 * for several times on the way; the first time books what the days have brought, and the later
 * ones find it up to date.
 */
import type { AlertStatus, OneClickAnalytics, OneClickPaymentData } from "@quarvel/features/payments/model";
import { DAY_MS, dayOf } from "../../frame/clock";
import type { Call } from "../../frame/routes";
import type { Account } from "../customers";
import { billingServiceOf } from "./billingService";
import { ledgerOf, scheduledPaymentOf } from "./ledger";
import { storedProfilesOf, walletProfilesOf } from "./profiles";
import { termsOf } from "./terms";
import { amountOf, decimalOf, utcMidnight } from "./wire";

/**
 * The least for a payment, unless less than this is open.
 */
const LEAST_CENTS = 100;
/**
 * How far a payment may go beyond what is owed: with 18_437 owed, up to 68_437.
 */
const MOST_AHEAD_CENTS = 50_000;
const LEAST_SCHEDULED_CENTS = 1_000;
/**
 * Counted from the due day, or from today once that has passed.
 */
const DAYS_OF_GRACE = 14;
/** A bank takes its time to send a payment back. */
const DAYS_OF_GRACE_BY_BANK = 7;

/** What an account may pay, and until when. */
export function paymentLimitsOf(call: Call, account: Account) {
  const ledger = ledgerOf(call, account);
  // A credit counts as nothing owed, so the limits below never start from a negative amount.
  const owedCents = Math.max(0, ledger.balanceCents);
  const scheduledCents = scheduledPaymentOf(ledger)?.cents ?? 0;
  /** What nothing else pays already. */
  const toPayCents = Math.max(0, owedCents - scheduledCents);
  // Without a due day the count starts today, which makes daysUntilDue 0.
  const { dueDay = dayOf(call) } = ledger;
  // Both days parse as midnight UTC, so the difference is a whole number of days. A bill due in 12
  // days may be paid by card up to day 26 and by bank up to day 19; one that was due 3 days ago
  // counts as 0, which gives 14 and 7.
  const daysUntilDue = Math.max(0, (Date.parse(dueDay) - Date.parse(dayOf(call))) / DAY_MS);
  // The || chains skip zeros. When a scheduled payment covers everything, toPayCents is 0 and the
  // least falls back to what is owed; with nothing owed it is 100. A late amount has to be
  // scheduled in full, otherwise 1_000 is enough, or the whole debt if that is smaller: 600 owed
  // gives 600.
  return {
    owedCents,
    toPayCents,
    leastCents: Math.min(LEAST_CENTS, toPayCents || owedCents || LEAST_CENTS),
    mostCents: owedCents + MOST_AHEAD_CENTS,
    maySchedule: owedCents > 0 && account.status !== "suspended" && !scheduledCents,
    leastScheduledCents: ledger.pastDueCents || Math.min(LEAST_SCHEDULED_CENTS, owedCents),
    latestDay: {
      card: dayOf(call, daysUntilDue + DAYS_OF_GRACE),
      bank: dayOf(call, daysUntilDue + DAYS_OF_GRACE_BY_BANK),
    },
  };
}

export function oneClickPaymentData(call: Call, account: Account): OneClickPaymentData {
  const ledger = ledgerOf(call, account);
  const limits = paymentLimitsOf(call, account);
  // Shared by the link to pay on the web and the one to add a method.
  const url = `/acctmgmt/passthrough/billandpay?ban=${account.ban}`;
  return {
    service: billingServiceOf(call, account, call.language),
    amountToPay: amountOf(limits.toPayCents),
    minAmount: amountOf(limits.leastCents),
    maxAmount: amountOf(limits.mostCents),
    makeAPaymentHeaderInfo: { billAndPaymentStatus: statusOf(call, account) },
    paymentMethods: [...storedProfilesOf(call, account), ...walletProfilesOf(call, account)],
    acceptCheck: true,
    acceptCreditCard: true,
    paymentMethodEligibility: { card: true, bank: true },
    schedulePaymentAllowed: limits.maySchedule,
    paymentOptionOne: {
      futurePaymentAllowed: true,
      latestPaymentDates: {
        CARD: utcMidnight(limits.latestDay.card),
        BANKACCOUNT: utcMidnight(limits.latestDay.bank),
      },
    },
    eligibilityAmounts: { maxAmountAllowed: decimalOf(limits.owedCents) },
    paymentRecommendationDetails: { minimumTotalAmountByDueDate: decimalOf(limits.leastScheduledCents) },
    accountBalanceResponse: { billDueDate: ledger.dueDay && utcMidnight(ledger.dueDay) },
    securityCardOnFileData: ledger.cardOnFile,
    termsAndConditions: termsOf(call.language, "OF", "PP", "CF"),
    payOnWebCTA: { title: WORDS[call.language].payOnWeb, url },
    addMethodCTA: { url },
    errorsInfo: { phoneNumber: "800-555-0142" },
    analytics: ANALYTICS,
  };
}

/**
 * The pairs are a headline and the line below it, in the order in which statusOf takes them apart.
 * Texts with an amount or a day are functions, and both languages need the same keys.
 */
const WORDS = {
  en: {
    payOnWeb: "Pay on the web",
    pastDue: (amount: string) => `<p><b>$${amount}</b> is past due</p>`,
    late: ["Your bill is past due", "Pay today or arrange a date to keep your service on."],
    suspended: ["Your service is suspended", "It comes back as soon as you pay all that is past due."],
    scheduled: (amount: string, day: string) => [
      `$${amount} is scheduled for ${day}`,
      "What you pay here is charged as well.",
    ],
  },
  es: {
    payOnWeb: "Pagar en la web",
    pastDue: (amount: string) => `<p>Tienes <b>$${amount}</b> vencidos</p>`,
    late: ["Tu factura está vencida", "Paga hoy o acuerda una fecha para mantener tu servicio."],
    suspended: ["Tu servicio está suspendido", "Se restablece en cuanto pagues todo lo vencido."],
    scheduled: (amount: string, day: string) => [
      `Hay $${amount} programados para el ${day}`,
      "Lo que pagues aquí también se cobrará.",
    ],
  },
};

/**
 * Picks one notice for the top of the page. A scheduled payment goes before a late balance, so an
 * account with both hears about the payment.
 */
function statusOf(call: Call, account: Account) {
  const ledger = ledgerOf(call, account);
  const words = WORDS[call.language];
  const scheduled = scheduledPaymentOf(ledger);
  const alert = (icon: AlertStatus["icon"], [primaryText, secondaryText]: string[]) => ({
    icon,
    primaryText,
    secondaryText,
  });

  if (scheduled) {
    // The day is a bare date, read as midnight UTC. Formatted in a time zone west of that, the 5th
    // would come out as the 4th.
    const day = new Date(scheduled.day).toLocaleDateString(call.language, {
      month: "short",
      day: "numeric",
      timeZone: "UTC",
    });
    return { alertStatus: alert("NOTICE", words.scheduled(decimalOf(scheduled.cents), day)) };
  }
  // Nothing scheduled and nothing late means no notice at all.
  if (ledger.pastDueCents === 0) return undefined;
  return {
    informationalStatus: { text: words.pastDue(decimalOf(ledger.pastDueCents)) },
    alertStatus:
      account.status === "suspended" ? alert("ERROR", words.suspended) : alert("WARNING", words.late),
  };
}

const PAGE = "/myquarvelapp/virtual/makepayment";

/**
 * The path is added to PAGE, so without one the link points to the payment page itself.
 */
const click = (linkName: string, to = "") => ({
  linkName,
  linkPosition: "Body",
  linkDestinationUrl: PAGE + to,
});

const pageLoad = (name: string, path = "") => ({
  friendlyPageName: `myQuarvel Native ${name}`,
  locationUrl: PAGE + path,
  pageFunction: "Service",
  flowCode: "PMT",
});

/**
 * Has to stand below PAGE, click and pageLoad, since it is built as the module loads; the
 * functions above may still use it because they run later. Where a click needs another
 * destination, the new value follows the spread, or the spread would overwrite it.
 */
const ANALYTICS: OneClickAnalytics = {
  editDirectInputAmountLinkClick: click("Amount", "/amount"),
  editPaymentAmountLinkClick: click("Edit amount", "/amount"),
  saveLinkClick: click("Save"),
  cancelLinkClick: click("Cancel"),
  saveRewardsModalFlowLinkClick: click("Apply points"),
  editPaymentModalPageLoad: pageLoad("Edit Payment Amount Modal", "/amount"),
  makePaymentPageLoad: pageLoad("Make Payment Pg"),
  makePaymentFormResponse: {
    ...click("Swipe to pay"),
    linkDestinationUrl: "/myquarvelapp/virtual/payment-confirmation",
    eventCode: "myQuarvel_PMT_MakePayment_Submit",
  },
  selectPaymentMethodFormResponse: {
    ...click("Payment method"),
    eventCode: "myQuarvel_PMT_PaymentMethod_Select_Submit",
  },
  addPaymentMethodFormResponse: { ...click("Save"), eventCode: "myQuarvel_PMT_PaymentMethod_Save_Submit" },
};
