import type { UpgradeLine } from "@quarvel/features/upgrade/state";
import { accountOfLine } from "../../frame/guards";
import type { Localized } from "../../frame/language";
import type { Call, GuestCall } from "../../frame/routes";
import type { World } from "../../frame/world";
import type { Account } from "../customers";
import { capacityName, type Device, devicePictureUrl } from "../shop/catalogue/devices";
import { ORDERS_PATH } from "../shop/site/parts";
import {
  awaitsNewDevice,
  canUpgrade,
  lineState,
  linesOf,
  paymentsLeft,
  paymentsToUpgrade,
  type WirelessLine,
} from "../wireless/lines";
import { lockOf } from "../wireless/lock";

/** Where a line's upgrade begins, in the app and on the site. */
export const upgradePath = ({ ctn }: Pick<WirelessLine, "ctn">) => `/buy/upgrade/${ctn}`;

/** A whole address: only such are routed to the app's own screens. It may name the new phone, too. */
export const upgradeUrl = (
  { site }: Pick<Call, "site">,
  line: Pick<WirelessLine, "ctn">,
  newPhone?: Pick<Device, "sku">,
) => site + upgradePath(line) + (newPhone ? `/${newPhone.sku}` : "");

interface Standing {
  status: NonNullable<UpgradeLine["eligible"]>;
  banner: Localized;
  /** The page of the site that the line is led to instead of the app's own upgrade. */
  sitePath?: string;
}

const READY = { en: "Upgrade ready", es: "Listo para renovar" };
const PAID = { en: "Paid in full", es: "Pagado por completo" };

/** Addresses on the site carry a query already: links add theirs to it. */
const onSite = (path: string, { ctn }: WirelessLine) => `${path}?ctn=${ctn}`;

/** What a line may do depends on what is still owed for its phone. */
export function standingOf(world: World, line: WirelessLine): Standing {
  const { type, status } = accountOfLine(world.customer, line.ctn);
  const state = lineState(world, line);
  if (awaitsNewDevice(line))
    return {
      status: "NONE_ELIGIBLE",
      banner: { en: "A new phone is on its way", es: "Un equipo nuevo está en camino" },
      sitePath: onSite(ORDERS_PATH, line),
    };
  if (state === "suspendedUnpaid" || status === "pastDue")
    return {
      status: "NONE_ELIGIBLE",
      banner: { en: "Pay your bill first", es: "Paga primero tu factura" },
      sitePath: onSite("/acctmgmt/billandpay", line),
    };
  if (state !== "active")
    return {
      status: "NONE_ELIGIBLE",
      banner: { en: "Activate this line first", es: "Activa primero esta línea" },
      sitePath: onSite(
        state === "notActivated" ? "/acctmgmt/wireless/activate" : "/acctmgmt/wireless/reactivate",
        line,
      ),
    };
  if (!canUpgrade(line)) {
    const missing = paymentsToUpgrade(line);
    return {
      status: "PAYTOPROMO",
      banner: { en: `Payments to go: ${missing}`, es: `Pagos que faltan: ${missing}` },
      sitePath: onSite("/acctmgmt/wireless/installments", line),
    };
  }
  // What an employer pays for is bought on the site.
  const sitePath = type === "bapwireless" ? onSite(upgradePath(line), line) : undefined;
  if (paymentsLeft(line) === 0)
    return { status: "FULLY_ELIGIBLE", banner: line.hasNewDevice ? PAID : READY, sitePath };
  return {
    status: "TRADE_IN_ELIGIBLE",
    banner: { en: "Ready with a trade-in", es: "Listo con un canje" },
    sitePath,
  };
}

/** Installments and trade-ins come on a bill, which a prepaid line doesn't have. */
export const hasUpgrades = ({ type }: Account) => type !== "prepaid";

/** Somebody has a phone that will be ready one day, if not now. Its upgrade says when. */
export const hasPhoneToUpgrade = ({ customer, ...call }: GuestCall): boolean =>
  !!customer?.accounts.some(
    (account) =>
      hasUpgrades(account) &&
      linesOf({ ...call, customer }, account).some(({ device }) => device.category === "phone"),
  );

const READY_NOW: Standing["status"][] = ["FULLY_ELIGIBLE", "TRADE_IN_ELIGIBLE"];

/** Nothing would refuse its upgrade today: no lock, no suspension, no late bill. Else nobody calls the line ready. */
export function isReadyToUpgrade(world: World, line: WirelessLine): boolean {
  const account = accountOfLine(world.customer, line.ctn);
  return (
    hasUpgrades(account) &&
    READY_NOW.includes(standingOf(world, line).status) &&
    !lockOf(world, account).isLocked
  );
}

/** Whoever has just paid for a phone in full may have another one, but nobody talks them into it. */
export const isUpgradeOffered = (world: World, line: WirelessLine) =>
  isReadyToUpgrade(world, line) && !line.hasNewDevice;

/** The line as the upgrade lists it. */
export function upgradeLineOf(call: Call, line: WirelessLine): UpgradeLine {
  const { ctn, ban, name, device, plan } = line;
  const { status, banner, sitePath } = standingOf(call, line);
  const account = accountOfLine(call.customer, ctn);
  return {
    subscriberNumber: ctn,
    ban,
    nickName: name,
    deviceDisplayName: device.name,
    make: device.maker,
    model: device.name.replace(`${device.maker} `, ""),
    capacity: capacityName(device.storageGb),
    category: device.category,
    deviceImage: devicePictureUrl(call, device),
    skuId: device.sku,
    ratePlanCode: plan.id,
    sdgSoc: `${plan.id}-group`,
    handOffURL: sitePath ?? onSite(upgradePath(line), line),
    eligible: status,
    deviceUpgradeInfo: {
      eligibilityStatus: status,
      bannerText: banner[call.language],
      subscriberNumber: ctn,
      callToAction: { isNativeFlow: !sitePath, url: sitePath ?? onSite(upgradePath(line), line) },
    },
    walStatus: lockOf(call, account).isLocked ? "LOCKED" : "UNLOCKED",
  };
}
