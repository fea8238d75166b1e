/*
 * Picks the short notices that greet a customer on the overview, from an outage to a reminder
 * about contact details. Facts are looked up first, at most one of each sort, and each fact found
 * fills its place in a list whose order is the order of urgency. Missing and dismissed messages
 * are then dropped, and withReports adds analytics to the rest.
 */
import { NativeUrl } from "@quarvel/core/types";
import type { WelcomeMessage } from "@quarvel/features/home/classic";
import { speaking } from "../../frame/language";
import type { Call } from "../../frame/routes";
import { dismissedCardsOf } from "../dynamic-home/forYou";
import { reportsOf } from "../home/cardLink";
import { homesOf } from "../household/households";
import { serviceStateOf } from "../household/status";
import { isLateOpen, ledgerOf } from "../ledger/ledger";
import { momentOf } from "../services/moments";
import { comingVisitsOf } from "../support/visits";
import { linkToVisit } from "../support/visitWords";
import { isUpgradeOffered, upgradeUrl } from "../upgrade/eligibility";
import { allLinesOf } from "../wireless/lines";
import { monthAndDay } from "./wording";

/** The short messages below the greeting, the most pressing first. */
export function welcomeMessagesOf(call: Call): WelcomeMessage[] {
  const say = speaking(call);
  // Only the first late account is named, even if several are; its ban goes into the payment
  // action below.
  const late = call.customer.accounts.find((account) => isLateOpen(ledgerOf(call, account)));
  // Takes the first coming visit. With none, visit is undefined, and day with it.
  const [visit] = comingVisitsOf(call);
  const day = visit && monthAndDay(call, visit.day);
  // The first line with an offer, in the order of allLinesOf, gives its device name and upgrade
  // link to the message.
  const line = allLinesOf(call).find((each) => isUpgradeOffered(call, each));

  // Both must be there for the outage message: a home whose state is "outage", and the outage
  // record of its site, which holds the expected end.
  const home = homesOf(call).find((each) => serviceStateOf(call, each) === "outage");
  const outage = home?.site.outage;

  // An entry whose fact is missing becomes undefined and keeps its place until the filter below.
  // The last entry has no condition, so the list is empty only once that one has been dismissed.
  const messages: (WelcomeMessage | undefined)[] = [
    outage && {
      name: "OUTAGE",
      icon: "WifiOff",
      isDismissible: false,
      message: say(
        `There's an internet outage in your area. Expected back ${momentOf(call, outage.expectedEndAt)}.`,
        `Hay una interrupción de internet en tu zona. Regreso previsto: ${momentOf(call, outage.expectedEndAt)}`,
      ),
      action: {
        title: say("See details", "Ver detalles"),
        url: `${NativeUrl.INTERNET_DASHBOARD_PAGE}?accountNumber=${home?.ban}`,
      },
    },
    late && {
      name: "PAST_DUE",
      icon: "ExclamationCircle",
      isDismissible: false,
      message: say("A payment on your account is past due.", "Un pago de tu cuenta está vencido."),
      action: {
        title: say("Pay now", "Pagar ahora"),
        nativeFlowId: "oneClickPayment",
        accountNumber: late.ban,
        url: "/acctmgmt/passthrough/makepayment",
      },
    },
    visit && {
      name: "TECHNICIAN_VISIT",
      icon: "CalendarCheck",
      message:
        visit.kind === "buriedWire"
          ? say(`We bury your wire on ${day}.`, `Enterramos tu cable el ${day}.`)
          : say(`Your technician comes on ${day}.`, `Tu técnico llega el ${day}.`),
      action: { title: say("See visit", "Ver la visita"), ...linkToVisit(visit) },
    },
    line && {
      name: "UPGRADE_READY",
      icon: "SmartphoneTradeIn",
      isNew: true,
      message: say(`Your ${line.device.name} can be upgraded.`, `Ya puedes cambiar tu ${line.device.name}.`),
      action: { title: say("See phones", "Ver teléfonos"), url: upgradeUrl(call, line) },
    },
    {
      name: "CONTACT_DETAILS",
      icon: "PersonCheck",
      message: say("Are your contact details up to date?", "¿Tus datos de contacto están al día?"),
      action: {
        title: say("Check my details", "Revisar mis datos"),
        url: "/acctmgmt/passthrough/profileoverview",
      },
    },
  ];
  // The blanks go first, because the next filter reads fields of each message. A message counts as
  // dismissible unless it says otherwise, so the outage and the late payment stay whatever was
  // dismissed. The key joins name and text: dismissing "Your technician comes on" one day does not
  // hide the visit once it moves to another day, as the text is then new. A change of language
  // brings a message back for the same reason.
  return messages
    .filter((message) => !!message)
    .filter(
      ({ name, message, isDismissible = true }) =>
        !(isDismissible && dismissedCardsOf(call).has(`${name} ${message}`)),
    )
    .map(withReports);
}

/**
 * Returns a copy with the reports added. The link is reported from the action before it is
 * extended, and requiresAuth is set here for the whole list, so that no single message has to
 * remember it.
 */
function withReports(message: WelcomeMessage): WelcomeMessage {
  const { impressionView, linkClick } = reportsOf("Welcome Center", message.name, message.action?.url ?? "");
  const action = { ...message.action, requiresAuth: true, analyticsLinkClick: linkClick };
  return { ...message, analytics: { impressionView }, action };
}
