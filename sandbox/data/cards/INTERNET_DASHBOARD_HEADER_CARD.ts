/*
 * Chooses the words and button at the top of the internet dashboard from the state of the asked
 * home. wordsOf makes the choice, first by whether the service is installed and then by the
 * gateway's status, and hands the longer cases to helpers. The card lays the result over the
 * fields that don't depend on the state, such as plan, address and picture.
 */
import type { DashboardHeaderData } from "@quarvel/features/internet/dashboard";
import { ownAccount } from "../../frame/guards";
import { speaking } from "../../frame/language";
import type { Card } from "../../frame/pages";
import type { Call } from "../../frame/routes";
import { setupCta } from "../activation/serviceCards";
import type { Home } from "../household/model";
import { canBeSetUp, serviceStateOf } from "../household/status";
import { canHaveBackup, statusOf } from "../internet/dashboard";
import { addressOf, askedHome, clicked } from "../internet/home";
import { internetPictureUrl } from "../internet/pictures";
import { monthAndDay } from "../overview/wording";

/** Also before its first day. */
function endSuspensionCta(call: Call): DashboardHeaderData["cta"] {
  // Serves as the link's target and as the path in the click report.
  const url = "/acctmgmt/internet/suspension";
  return {
    label: speaking(call)("End the suspension", "Terminar la suspensión"),
    action: { link: { url, type: "URL", requiresAuth: true }, ...clicked("End the suspension", url) },
  };
}

/**
 * Tells the reasons for a suspension apart, and the order matters: a cancelled account is reported
 * as ended even if it also has a hold, and what is left after both tests is put down to an unpaid
 * bill. The caller adds rgState.
 */
function suspendedWords(call: Call, { ban }: Home): DashboardHeaderData {
  const say = speaking(call);
  const { status, hold } = ownAccount(call.customer, ban);
  // No button here, as an ended service has nothing to resume or pay for in this header.
  if (status === "cancelled") return { header: say("This service has ended", "Este servicio terminó") };
  if (hold) {
    // The end of the hold is shown as the day when service resumes.
    const day = monthAndDay(call, hold.endsAt);
    return {
      header: say("You suspended your internet", "Suspendiste tu internet"),
      description: say(`Your service resumes on ${day}.`, `Tu servicio se reanuda el ${day}.`),
      cta: endSuspensionCta(call),
    };
  }
  return {
    header: say("Your internet is suspended", "Tu internet está suspendido"),
    description: say(
      "Pay the past-due amount to get back online.",
      "Paga el saldo vencido para volver a conectarte.",
    ),
    cta: {
      label: say("Make a payment", "Hacer un pago"),
      action: {
        link: { url: "native://payment", type: "NATIVE", requiresAuth: true },
        ...clicked("Make a payment", "services/internet/payment"),
      },
    },
  };
}

function preInstallWords(call: Call, { ban }: Home): DashboardHeaderData {
  const say = speaking(call);
  // Until the service can be set up, the header has no description and no button.
  if (!canBeSetUp(call, ownAccount(call.customer, ban)))
    return { header: say("Your internet is on its way", "Tu internet está en camino") };
  return {
    header: say("Your gateway has arrived", "Tu puerta de enlace ya llegó"),
    description: say("Setting it up takes about 15 minutes.", "Instalarla toma unos 15 minutos."),
    cta: setupCta(call),
  };
}

/**
 * Each test relies on the ones before it having returned, so a new status needs its own branch
 * ahead of the online one, or it will be shown as online.
 */
function wordsOf(call: Call, home: Home): DashboardHeaderData {
  const say = speaking(call);
  // Comes before the gateway's status is asked for, and is the one answer without an rgState.
  if (serviceStateOf(call, home) === "preInstall") return preInstallWords(call, home);

  const rgState = statusOf(call, home, home.gateway);
  if (rgState === "SUSPENDED") return { rgState, ...suspendedWords(call, home) };
  if (rgState === "OFFLINE") {
    const description = say(
      "Check that it's plugged in and its cables are tight.",
      "Revisa que esté enchufado y que sus cables estén firmes.",
    );
    return {
      rgState,
      header: say("Your gateway is offline", "Tu puerta de enlace está sin conexión"),
      description,
    };
  }
  // Takes in whatever is not suspended, offline, in an outage or on backup. A restarting gateway
  // therefore gets the online header too, and the card sends rebootingHeader beside it.
  if (rgState !== "OUTAGE" && rgState !== "BACKUP") {
    const online = { rgState, header: say("Your internet is online", "Tu internet está en línea") };
    const { hold } = ownAccount(call.customer, home.ban);
    // A hold on a home that is still online is announced with both of its dates, and can be ended
    // from here as well.
    if (!hold) return online;
    const [from, to] = [monthAndDay(call, hold.startsAt), monthAndDay(call, hold.endsAt)];
    const description = say(
      `It will be suspended from ${from} to ${to}, as you asked.`,
      `Se suspenderá del ${from} al ${to}, como pediste.`,
    );
    return { ...online, description, cta: endSuspensionCta(call) };
  }

  // Only BACKUP and OUTAGE get this far, so whatever is not BACKUP is an outage.
  const header =
    rgState === "BACKUP"
      ? say("You're online with backup", "Estás en línea con el respaldo")
      : say("There's an outage in your area", "Hay una interrupción en tu zona");
  // Both states link to the outage details. If the home can have backup, the activate and manage
  // variants are sent together under the same header; if not, the spread of false adds no fields.
  return {
    rgState,
    header,
    cta: {
      label: say("Outage details", "Detalles de la interrupción"),
      action: { screen: "OutageDetails", ...clicked("Outage details", "support/outage") },
    },
    ...(canHaveBackup(call, home) && {
      ibActivateHeader: header,
      ibManageHeader: header,
      activateIBCta: {
        label: say("Stay online with backup", "Sigue en línea con el respaldo"),
        ...clicked("Stay online with backup", "services/internet/backup/offer"),
      },
      manageIBCta: {
        label: say("See backup status", "Ver el estado del respaldo"),
        ...clicked("See backup status", "services/internet/backup/settings"),
      },
    }),
  };
}

const card: Card = (call) => {
  const home = askedHome(call);
  // wordsOf is spread last, so a field it sets would win over one set above it. The street is
  // undefined when the home has no address.
  const data: DashboardHeaderData = {
    ban: home.ban,
    planName: home.site.packageName,
    address: addressOf(call, home)?.street,
    imageUrl: internetPictureUrl(call, "gateway"),
    rebootingHeader: speaking(call)("Your network is restarting", "Tu red se está reiniciando"),
    ...wordsOf(call, home),
  };
  return { data };
};

export default card;
