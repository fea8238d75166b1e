/*
 * Lists the customer's postpaid lines as device rows, or returns undefined when there are none.
 * Each row starts with the line's own facts, and stateOf then adds what its situation calls for: a
 * state other than active comes first, then a pause, then an upgrade offer. Quick actions and rows
 * carry click reports, which use English names in both languages.
 */
import type { QuickAction, WirelessDevice } from "@quarvel/features/services/wireless-cards";
import { accountOfLine } from "../../frame/guards";
import type { Card } from "../../frame/pages";
import type { Call } from "../../frame/routes";
import { reportsOf } from "../home/cardLink";
import { standingOfLine } from "../household/status";
import { LINE_STATES, postpaidLinesOf } from "../services/lines";
import { devicePictureUrl } from "../shop/catalogue/devices";
import { isReadyToUpgrade, upgradeUrl } from "../upgrade/eligibility";
import { isOnItsWay, lineState, type WirelessLine } from "../wireless/lines";

const WORDS = {
  en: {
    upgrade: "Ready for an upgrade",
    pay: "Pay to restore service",
    activate: "Activate this line",
    track: "Track your order",
    reactivate: "Reactivate this line",
    paused: "Data is paused",
    controls: "Manage in Controls",
  },
  es: {
    upgrade: "Listo para renovar",
    pay: "Paga para restablecer el servicio",
    activate: "Activar esta línea",
    track: "Seguir tu pedido",
    reactivate: "Reactivar esta línea",
    paused: "Los datos están en pausa",
    controls: "Administrar en Controles",
  },
};

const report = (name: string, destination: string) => ({
  impressionLinkClick: reportsOf("WIRELESS_DEVICES_CARD", name, destination).linkClick,
});

/**
 * Gives a list of one, the form that secondaryCta takes. The report uses the English title and the
 * link's url, or its flow id if it has no url: "pay" reports "Pay to restore service" and
 * "oneClickPayment".
 */
function quickAction(
  call: Call,
  word: keyof typeof WORDS.en,
  icon: string,
  cta: QuickAction["cta"],
): QuickAction[] {
  const analytics = report(WORDS.en[word], cta?.url ?? cta?.nativeFlowId ?? "");
  return [{ icon, cta: { title: WORDS[call.language][word], ...cta }, analytics }];
}

/**
 * Returns only the fields that the situation adds. The first match wins, so a suspended line shows
 * neither a pause nor an offer.
 */
function stateOf(call: Call, line: WirelessLine): Partial<WirelessDevice> {
  const words = WORDS[call.language];
  const state = lineState(call, line);
  if (state !== "active") {
    // The whole table is built before the state picks its entry, so isOnItsWay is also asked about
    // suspended lines and must cope with them. A new line state needs an entry here.
    const secondaryCta = {
      suspendedUnpaid: quickAction(call, "pay", "exclamation", { nativeFlowId: "oneClickPayment" }),
      notActivated: isOnItsWay(call, line)
        ? quickAction(call, "track", "phone", { url: "/acctmgmt/orders", requiresAuth: true })
        : quickAction(call, "activate", "phone", { url: "/acctmgmt/wireless/activate", requiresAuth: true }),
      suspendedByChoice: quickAction(call, "reactivate", "phone", {
        url: "/acctmgmt/wireless/reactivate",
        requiresAuth: true,
      }),
    }[state];
    const statusBadgeType = state === "suspendedUnpaid" ? "badgeSecondaryUrgent" : "badgeSecondaryNeutral";
    return { statusBadgeText: LINE_STATES[state][call.language], statusBadgeType, secondaryCta };
  }
  // Only active lines get this far. Any standing other than "Active" shows the pause message and
  // hides an upgrade offer.
  if (standingOfLine(call, line.ctn).status !== "Active") {
    const secondaryCta = quickAction(call, "controls", "pause", { nativeFlowId: "activity_lander" });
    return { statusMessageText: words.paused, secondaryCta };
  }
  // An offer needs a primary line with installments that is ready to upgrade. Otherwise the empty
  // object leaves the row as it was.
  const isOffered = line.isPrimary && line.installments && isReadyToUpgrade(call, line);
  return isOffered ? { upgradeOffer: { upgradeOfferTitle: words.upgrade, url: upgradeUrl(call, line) } } : {};
}

/** A line that an employer pays for is managed on the site. */
function onTheSite(call: Call, { ban, ctn }: WirelessLine): WirelessDevice["viewDeviceDetailsOnWebCta"] {
  if (accountOfLine(call.customer, ctn).type !== "bapwireless") return undefined;
  const focus = [
    { key: "BAN", value: ban },
    { key: "CTN", value: ctn },
  ];
  // The plan page's URL names neither account nor line, so the focus action carries both.
  const ctaActions = [
    { action: "SET_ACCOUNT_IN_FOCUS", params: focus },
    { action: "WEB", params: [{ key: "URL", value: "/acctmgmt/wireless/plan" }] },
  ];
  return { cta: { ctaActions } };
}

const card: Card = (call) => {
  const devices = postpaidLinesOf(call).map(
    (line): WirelessDevice => ({
      id: line.ctn,
      accountNumber: line.ban,
      phoneNumber: line.ctn,
      firstName: line.name,
      planName: line.plan.name[call.language],
      // The model's name begins with its maker's, which the row would cut off.
      deviceName: line.device.name,
      icon: line.device.category === "tablet" ? "Tablet" : "Smartphone",
      imageUrl: devicePictureUrl(call, line.device),
      viewDeviceDetailsOnWebCta: onTheSite(call, line),
      analytics: report("Wireless line", "/myquarvelapp/virtual/services/wireless"),
      ...stateOf(call, line),
    }),
  );
  return devices.length ? { devices } : undefined;
};

export default card;
