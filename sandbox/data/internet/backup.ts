/*
 * Keeps and reports which phones may back up a home and which one is serving it. The shared state
 * is each home's backup object: allowLine edits the allowed numbers, switchPhone sets or clears
 * the serving phone, and the other functions read both. A line has to be allowed before
 * switchPhone can switch it on.
 */
import type { BackupDevice, BackupUsage } from "@quarvel/features/internet/backup/content";
import type { InternetBackupState } from "@quarvel/platform/internet-backup";
import { SECOND_MS } from "../../frame/clock";
import { speaking } from "../../frame/language";
import type { Call } from "../../frame/routes";
import type { World } from "../../frame/world";
import { homesOf } from "../household/households";
import type { Home } from "../household/model";
import { phoneOf } from "../phone";
import { devicePictureUrl } from "../shop/catalogue/devices";
import { allLinesOf } from "../wireless/lines";
import { cycleUsage } from "../wireless/usage";

const READY_AFTER_MS = 2 * SECOND_MS;

const TROUBLES = {
  noGateway: "NO_GATEWAY",
  noCellular: "NO_MOBILE",
  noWifi: "NO_WIFI",
  silence: "UNKNOWN",
} as const;

export const phonesOf = (world: World) =>
  allLinesOf(world).filter(({ device }) => device.category === "phone");

/** The line of the phone that this browser plays. */
const ownCtn = (call: Call) => phoneOf(call).ownNumber || call.customer.ctn;

/**
 * Removing the number before adding it back keeps it from appearing twice.
 */
export function allowLine({ backup }: Home, ctn: string, isAllowed: boolean) {
  backup.allowedCtns = [...backup.allowedCtns.filter((other) => other !== ctn), ...(isAllowed ? [ctn] : [])];
}

/** What the phone does when its backup is switched on or off. */
export function switchPhone(call: Call, isOn: boolean) {
  const ctn = ownCtn(call);
  // Switching on replaces whichever phone was serving, and restarts the wait if it was this one.
  // Switching off leaves another phone's service alone. A phone that isn't allowed is cleared even
  // when isOn is true.
  for (const { backup } of homesOf(call)) {
    if (isOn && backup.allowedCtns.includes(ctn))
      backup.serving = { ctn, readyAt: call.now() + READY_AFTER_MS };
    else if (backup.serving?.ctn === ctn) backup.serving = undefined;
  }
}

/**
 * A trouble outranks the outage and the wait. Without one, a phone switched on a second ago is
 * STARTING, or CONNECTING in an outage; after two seconds it is READY or CONNECTED.
 */
export function stateOfPhone(call: Call): InternetBackupState {
  const home = homesOf(call).find(({ backup }) => backup.serving?.ctn === ownCtn(call));
  if (!home?.backup.serving) return "DISABLED";
  if (home.backup.trouble) return TROUBLES[home.backup.trouble];
  const isReady = home.backup.serving.readyAt <= call.now();
  if (home.site.outage) return isReady ? "CONNECTED" : "CONNECTING";
  return isReady ? "READY" : "STARTING";
}

export function backupDevices(call: Call, { backup }: Home): BackupDevice[] {
  const say = speaking(call);
  // The phone in hand is listed even when it isn't allowed, then marked inactive. The serving
  // phone sorts first and the rest keep their order.
  return phonesOf(call)
    .filter(({ ctn }) => backup.allowedCtns.includes(ctn) || ctn === ownCtn(call))
    .sort((one, other) => Number(other.ctn === backup.serving?.ctn) - Number(one.ctn === backup.serving?.ctn))
    .map(({ ctn, name, device }) => ({
      device: `${ctn}_myQuarvel`,
      name: say(`${name}'s ${device.name}`, `${device.name} de ${name}`),
      imageUrl: devicePictureUrl(call, device),
      isActiveDevice: backup.allowedCtns.includes(ctn),
      status: say("Backup device", "De respaldo"),
    }));
}

const BACKUP_GB_PER_HOUR = 0.6;

/** Backup has used data for as long as it has carried the home. */
export function backupUsage(call: Call, { backup: { serving }, site: { outage } }: Home): BackupUsage {
  const say = speaking(call);
  const line = phonesOf(call).find(({ ctn }) => ctn === ownCtn(call));
  const otherGb = line ? cycleUsage(call, line).dataGb : 0;
  // Two hours of outage with a serving phone give 2 * 0.6 = 1.2 GB.
  const backupGb = outage && serving ? ((call.now() - outage.startedAt) / 3_600_000) * BACKUP_GB_PER_HOUR : 0;
  const [backup, other] = [backupGb, otherGb].map((gb) => `${gb.toFixed(1)} GB`);
  // With no backup data the percentage stays 0 instead of dividing 0 by 0. With 1.2 GB of backup
  // and 4.8 GB of other data it is 20.
  return {
    title: say("Backup data", "Datos de respaldo"),
    total: backup,
    description: say(
      "Used this billing cycle. It doesn't count against your plan.",
      "Usados en este ciclo. No se descuentan de tu plan.",
    ),
    backupPercentage: backupGb && Math.round((backupGb / (backupGb + otherGb)) * 100),
    backupLabel: say(`Backup ${backup}`, `Respaldo ${backup}`),
    otherLabel: say(`Other mobile data ${other}`, `Otros datos móviles ${other}`),
  };
}
