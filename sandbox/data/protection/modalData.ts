/*
 * Gathers what the older security dashboard shows: totals, texts in the language of the call, an
 * entry for each phone, and the numbers that may be locked. Phones come from allPhonesOf and their
 * state from protectionOf, so suspended phones are listed and counted too. The totals and the
 * toggles of a single line can also be had separately.
 */
import type { RingmoatSettingsStatus, RingmoatSettingsToggleId } from "@quarvel/features/security/names";
import type { MsdbDevice, MsdbModalData } from "@quarvel/features/security/state";
import { ownAccount } from "../../frame/guards";
import type { Call } from "../../frame/routes";
import type { World } from "../../frame/world";
import { devicePictureUrl } from "../shop/catalogue/devices";
import type { WirelessLine } from "../wireless/lines";
import { hasLock } from "../wireless/lock";
import { protectionLabels } from "./labels";
import { storePageOf } from "./links";
import { allPhonesOf, blocksCalls, isProtected, protectionOf } from "./protection";

const countOf = (all: WirelessLine[], isCounted: (line: WirelessLine) => boolean) => ({
  activeDevices: all.filter(isCounted).length,
});

/**
 * A phone counts for ringmoat only when it is enrolled and neither kind of call is set to "Allow".
 * Of three enrolled phones, one letting spam through, totalDevices is 3 and ringmoat.activeDevices
 * is 2.
 */
export function overviewOf(world: World) {
  const phones = allPhonesOf(world);
  return {
    totalDevices: phones.length,
    ringmoat: countOf(phones, (line) => blocksCalls(protectionOf(world, line))),
    mobileSecurity: countOf(phones, (line) => isProtected(protectionOf(world, line))),
  };
}

/**
 * The toggles carry the stored actions, whether or not the line is enrolled, with Spam before
 * Fraud.
 */
export function settingsOf(world: World, line: WirelessLine): Pick<RingmoatSettingsStatus, "toggles"> {
  const { calls } = protectionOf(world, line);
  const ids: RingmoatSettingsToggleId[] = ["Spam", "Fraud"];
  return { toggles: ids.map((id) => ({ id, action: calls[id] })) };
}

/** What the older dashboard shows, and with it the account lock: after a theft, an account may have no phone in use. */
export function modalDataOf(call: Call): MsdbModalData {
  const phones = allPhonesOf(call);
  const { dashboard, redesign, settings } = protectionLabels[call.language];
  // isOptIn is the reverse of isEnrolled: it is true for a line that has yet to be enrolled.
  const devices = phones.map((line): MsdbDevice => {
    const { status, isUnlimited, isEnrolled } = protectionOf(call, line);
    return {
      ban: line.ban,
      ctn: line.ctn,
      nickName: line.name,
      deviceDisplayName: line.device.name,
      imageUrl: devicePictureUrl(call, line.device),
      isPrimaryUser: line.isPrimary,
      isOptIn: !isEnrolled,
      status,
      isUnlimited,
    };
  });
  const vexlon = `${storePageOf(call, "vexlon")}?from=vexlon.example`;
  // The lock belongs to the account, so a phone is judged by the account its ban names, and phones
  // on one account come out alike.
  const lockable = phones.filter(({ ban }) => hasLock(ownAccount(call.customer, ban))).map(({ ctn }) => ctn);
  // Both links are set after the spread of dashboard, so they replace any that the labels bring
  // along.
  return {
    securityDashboardOverview: overviewOf(call),
    securityDashboardLabels: {
      ...dashboard,
      PLUS_ACTIVE_ctaBtnHref: vexlon,
      PLUS_ACTIVE_UNLIMITED_ctaBtnHref: vexlon,
      // An empty list would offer the lock to everybody.
      safeGuardCtns: lockable.length ? lockable : ["none"],
    },
    redesignLabels: redesign,
    settingsContent: settings,
    devices,
  };
}
