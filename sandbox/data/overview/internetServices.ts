/*
 * Describes a customer's internet services for the account overview, one entry per account that
 * has internet. The fixed facts of a service come from its kind, and the account then adds its
 * number, address and links. statusOf turns the account's status and hold into the words and
 * buttons shown beside it, testing the statuses in an order that its later branches rely on.
 */
import type { InternetService, ServiceStatusDetails } from "@quarvel/features/internet/details";
import { speaking } from "../../frame/language";
import type { Call } from "../../frame/routes";
import type { Account } from "../customers";
import { homePagePath } from "../household/links";
import { canBeSetUp } from "../household/status";
import { planOf } from "../internet/hub";
import { addressAt } from "../shop/addresses";
import { ORDERS_PATH } from "../shop/site/parts";
import { monthAndDay } from "./wording";

/**
 * satisfies checks the entries but keeps their exact keys, so an internet kind missing here fails
 * to compile at the lookup.
 */
const KINDS = {
  fiber: { internetType: "BB", accountName: "Quarvel Fiber", bbLink: "/acctmgmt/internet/plan" },
  dsl: { internetType: "DSL", accountName: "Quarvel DSL", dslLink: "/acctmgmt/internet/dsl" },
  fixedWireless: { internetType: "WBB", accountName: "Velora Internet" },
} satisfies Record<string, InternetService>;

export const internetServicesOf = (call: Call): InternetService[] =>
  call.customer.accounts.flatMap((account) => {
    // flatMap drops the empty list, so an account without internet leaves no gap in the result.
    if (!account.internet) return [];
    const { street, city, state } = account.internet.address;
    // The order of the spreads matters: the link for a service awaiting installation must come
    // after the kind's own, or the plan page would win. A condition that is false spreads to
    // nothing.
    return {
      ...KINDS[account.internet.kind],
      accountNumber: account.ban,
      serviceAddress: `${street}, ${city}, ${state}`,
      // Until it is installed there is an order to follow, and then a gateway to set up, but no plan to change.
      ...(account.status === "awaitsInstallation" && {
        bbLink: canBeSetUp(call, account) ? homePagePath(account) : ORDERS_PATH,
      }),
      statusDetails: statusOf(call, account),
      ...(account.internet.kind === "fixedWireless" && planOf(call, account)),
    };
  });

function statusOf(call: Call, { status, hold, internet }: Account): ServiceStatusDetails {
  const say = speaking(call);
  // Undefined without a hold. It serves twice: as the dates to spread into an answer, and further
  // down as the sign that a suspension was the customer's own wish.
  const byChoice = hold && {
    isVoluntary: true,
    startDate: monthAndDay(call, hold.startsAt),
    endDate: monthAndDay(call, hold.endsAt),
  };
  // Here internet may be absent, so the address falls back to blanks instead of failing. If
  // addressAt finds nothing, the link is built without an identifier at its end.
  if (status === "cancelled") {
    const { street = "", zip = "" } = internet?.address ?? {};
    return {
      status: "CANCELLED",
      title: say("Canceled service", "Servicio cancelado"),
      description: say("This service was <b>canceled</b>.", "Este servicio fue <b>cancelado</b>."),
      ctaText: say("Get internet again", "Volver a tener internet"),
      ctaLink: `/internet/velora/${addressAt({ addressLine1: street, zip })?.glid ?? ""}`,
    };
  }
  // The service still works until the hold begins, hence ACTIVE with a flag. The marks in the text
  // bear the names of the startDate and endDate fields that byChoice supplies.
  if (status === "suspending") {
    return {
      ...byChoice,
      status: "ACTIVE",
      isSuspensionScheduled: true,
      description: say(
        "Your service will be suspended from <b>[[startDate]]</b> to <b>[[endDate]]</b>.",
        "Tu servicio se suspenderá del <b>[[startDate]]</b> al <b>[[endDate]]</b>.",
      ),
    };
  }
  // No status at all: such a service is neither active nor suspended yet, and its link already
  // leads to the order or the setup.
  if (status === "awaitsInstallation") return {};
  if (status !== "suspended") return { status: "ACTIVE" };
  if (byChoice) {
    return {
      ...byChoice,
      status: "SUSPENDED",
      description: say("Suspended until <b>[[date]]</b>.", "Suspendido hasta el <b>[[date]]</b>."),
      ctaText: say("Reactivate now", "Reactivar ahora"),
    };
  }
  // Reached only when suspended without a hold, which is read as an unpaid bill, so the button
  // leads to payment.
  return {
    status: "SUSPENDED",
    description: say("<b>Suspended</b> for an unpaid bill.", "<b>Suspendido</b> por una factura sin pagar."),
    ctaText: say("Pay to restore service", "Pagar para restablecerlo"),
    ctaNativeFlowId: "oneClickPayment",
    ctaLink: "/acctmgmt/passthrough/makepayment",
  };
}
