/*
 * Answers what the internet dashboard needs to know about a home: the state of a gateway or
 * extender, its picture, and the devices connected through it. The service state from the
 * household data drives both the unit status and the test for backup. A unit has to be the home's
 * own object, as askedUnit returns it, because connectedDevices compares units by identity; a copy
 * from unitRecords would match no device.
 */
import type { ConnectedDevicesData, DashboardHeaderData } from "@quarvel/features/internet/dashboard";
import { own } from "../../frame/guards";
import { speaking } from "../../frame/language";
import type { Call } from "../../frame/routes";
import { homesOf } from "../household/households";
import type { Home, Unit } from "../household/model";
import { accessPointOf, isRebooting, isUnitOnline, serviceStateOf } from "../household/status";
import { hardwareDevices, networkDevices, totalDailyUsage } from "../household/views";
import { phonesOf } from "./backup";
import { clicked } from "./home";
import { internetPictureUrl } from "./pictures";

export const DASHBOARD_PATH = "services/internet/dashboard";

type Status = NonNullable<DashboardHeaderData["rgState"]>;

const STATUS_OF_SERVICE = { suspended: "SUSPENDED", outage: "OUTAGE", onBackup: "BACKUP" } as const;

/**
 * The first match wins: a service state other than active or preInstall hides a restart, and a
 * restart hides the online check. A restarting gateway also gives its extenders RESTART, as their
 * connection hangs on it.
 */
export function statusOf(call: Call, home: Home, unit: Unit): Status {
  const state = serviceStateOf(call, home);
  if (state !== "active" && state !== "preInstall") return STATUS_OF_SERVICE[state];
  if (isRebooting(call, home.gateway) || isRebooting(call, unit)) return "RESTART";
  return isUnitOnline(call, home, unit) ? "ONLINE" : "OFFLINE";
}

/**
 * An outage or a switch to backup still counts as in service; a home waiting for installation does
 * not.
 */
export const isInService = (call: Call, home: Home) =>
  !["preInstall", "suspended"].includes(serviceStateOf(call, home));

export const canHaveBackup = (call: Call, home: Home) => isInService(call, home) && phonesOf(call).length > 0;

export const unitRecords = (call: Call, home: Home) =>
  hardwareDevices(call, home).map((unit) => ({
    ...unit,
    imageUrl: internetPictureUrl(call, unit.isRG ? "gateway" : "extender"),
  }));

/** The gateway or extender whose page is asked for, in whichever of the customer's homes. */
export function askedUnit(call: Call): { home: Home; unit: Unit } {
  // Each unit is paired with its home, so the caller learns which home the address belongs to.
  const all = homesOf(call).flatMap((home) =>
    [home.gateway, ...home.extenders].map((unit) => ({ home, unit })),
  );
  return own(all.find(({ unit }) => unit.macId === call.query.macAddress));
}

/** Those of one unit, or of the whole home. The busiest come first. */
export function connectedDevices(call: Call, home: Home, unit?: Unit): ConnectedDevicesData {
  const say = speaking(call);
  // Without a unit, every device of the home passes.
  const atUnit = home.devices.filter((device) => !unit || accessPointOf(home, device) === unit);
  // Usage and online state come from networkDevices and are joined to the home's devices by macId.
  // A missing rank counts as 0, so ranks 3, none and 5 come out as 5, 3, none. The sort works on
  // the array that filter made, not on the one received.
  const deviceList = networkDevices(call, home)
    .filter(({ macId, online }) => online && atUnit.some((device) => device.macId === macId))
    .sort((one, other) => (other.dataUsageRank ?? 0) - (one.dataUsageRank ?? 0))
    .map(({ macId, name, type, dataUsage24h, dataUsageRank }) => ({
      ...{ macId, name, type, dataUsage24h, dataUsageRank },
      ...clicked("Connected device", "rnsupportinternet/connecteddevicedetails"),
    }));
  const count = deviceList.length;
  // totalDailyUsage covers the home even when the list is narrowed to one unit.
  return {
    ban: home.ban,
    unit: unit && { isRG: unit === home.gateway, serialNo: unit.serialNo },
    title: say("Connected devices", "Equipos conectados"),
    subtitle: say("What they used in the last 24 hours", "Lo que usaron en las últimas 24 horas"),
    isOffline: !isUnitOnline(call, home, unit ?? home.gateway),
    deviceList,
    totalDailyUsage: totalDailyUsage(call, home),
    labels: {
      percentageData: say("[[X]] of total usage", "[[X]] del uso total"),
      showAll: say(`Show all ${count} devices`, `Ver los ${count} equipos`),
      showFewer: say("Show fewer", "Ver menos"),
      checkAgain: say("Check again", "Volver a comprobar"),
      restartHeader: say("Your devices will be right back", "Tus equipos vuelven enseguida"),
      restartDescription: say(
        "They reconnect by themselves after the restart.",
        "Se reconectan solos después del reinicio.",
      ),
      offlineHeader: say("We can't see your devices", "No podemos ver tus equipos"),
      offlineDescription: say(
        "They'll show here once you're back online.",
        "Aparecerán aquí cuando vuelvas a estar en línea.",
      ),
      noDevicesHeader: say("No devices yet", "Aún no hay equipos"),
      noDevicesDescription: say(
        "Devices show here a few minutes after they connect.",
        "Los equipos aparecen aquí unos minutos después de conectarse.",
      ),
    },
  };
}
