/*
 * Builds the parts from which the seeds assemble a home: the bare home of an internet account, and
 * helpers that append extenders, devices, profiles and groups to it. The helpers change the home
 * they are given and number new entries by the current length of its lists, so the order of calls
 * decides addresses and ids. Profiles and groups refer to devices by MAC address, so devices must
 * be added first. Past speed tests are derived from the account number and the plan's speeds.
 */
import { ConnectionTypes, type ExtenderModel, type WifiNetwork } from "@quarvel/features/home-network/names";
import { DAY_MS, HOUR_MS } from "../../../frame/clock";
import type { World } from "../../../frame/world";
import type { Account } from "../../customers";
import { PHONE_AT_HOME } from "../../phone";
import { placeOf } from "../../places";
import { planAt } from "../../shop/catalogue/internet";
import type { Home, SpeedTest, StoredDevice, StoredGroup, StoredProfile, StoredSet, Unit } from "../model";
import { noise, seedOf } from "../noise";
import { CENTRAL_TIME } from "../timeZones";

/** The address of the phone in hand while it is at home. */
export const PHONE_IP = PHONE_AT_HOME.ipAddress;

const GATEWAYS = { fiber: "QG-620", fixedWireless: "QV-450", dsl: "QG-210" };

/** Locally administered, so that it is no maker's. */
function macOf(ban: string, part: number, index: number): string {
  // The same account number gives the same addresses each time, which lets other records refer to
  // them. `seedOf` can be negative, but masking with 255 keeps each byte between 0 and 255. `part`
  // separates units (0x10) from devices (0x20), and `index` must stay below 256 to fit its two
  // digits.
  const seed = seedOf(ban);
  const bytes = [2, seed & 255, (seed >>> 8) & 255, (seed >>> 16) & 255, part, index];
  return bytes.map((byte) => byte.toString(16).padStart(2, "0")).join(":");
}

function unit(ban: string, index: number, name: string, model: string): Unit {
  return { macId: macOf(ban, 0x10, index), serialNo: `Q${ban}${index}`, name, model, online: true };
}

/** What a home's plan gives it. */
export function speedsOf(internet: NonNullable<Account["internet"]>) {
  // `householdOf` assigns this result over the stored site on each read, so the keys must match
  // those of `Site`. The position and an outage are not among them and survive a change of plan.
  const { name, downloadMbps, uploadMbps } = planAt(internet);
  return { packageName: name, downloadMbps, uploadMbps };
}

/** A home as it is delivered: a gateway with one network on both bands. */
export function emptyHome(world: World, account: Account): Home {
  // The account must have `internet`; `seedHousehold` checks that first. The network name drops
  // accents and spaces: "Zoë" with an account ending in 123 gives "ZoeHome123". `MAIN5G` is a copy
  // of `main`, so one band can be renamed without the other.
  const { ban, internet } = account;
  const main: WifiNetwork = {
    networkId: "1",
    ssid: `${world.customer.firstName.normalize("NFD").replace(/\W/g, "")}Home${ban.slice(-3)}`,
    passphrase: `harbor-lantern-${ban.slice(-4)}`,
    frequency: "2.4GHz",
    authenticationType: "WPA",
    guest: false,
    enabled: true,
  };
  return {
    ban,
    timeZone: CENTRAL_TIME,
    site: {
      ...speedsOf(internet!),
      position: placeOf(internet!.address),
    },
    gateway: unit(ban, 0, "Gateway", GATEWAYS[internet!.kind]),
    extenders: [],
    networks: { MAIN: main, MAIN5G: { ...main, networkId: "5", frequency: "5GHz" } },
    devices: [],
    profiles: [],
    groups: [],
    speedTests: [],
    backup: { hasAcceptedTerms: false, allowedCtns: [] },
    securityExceptions: [],
    smartHome: { zones: [], motionEvents: [], devices: [], automations: [] },
  };
}

export function addExtender(home: Home, name: string, model: ExtenderModel): Unit {
  // Index 0 belongs to the gateway, so extenders count from 1.
  const extender = unit(home.ban, home.extenders.length + 1, name, model);
  home.extenders.push(extender);
  return extender;
}

export const ON_WIRE = { connectionType: ConnectionTypes.WIRED, wifi: undefined, linkMbps: 1000 };
export const FAIR_SIGNAL = {
  wifi: { network: "MAIN", channel: 6, strength: "fair" },
  linkMbps: 144,
} as const;
export const WEAK_SIGNAL = {
  wifi: { network: "MAIN", channel: 11, strength: "weak" },
  linkMbps: 24,
} as const;

export function addDevice(
  home: Home,
  name: string,
  type: StoredDevice["type"],
  usageWeight: number,
  more?: Partial<StoredDevice>,
): StoredDevice {
  const index = home.devices.length;
  // `more` is spread last and wins even with `undefined`, which is how `ON_WIRE` removes the
  // wireless default. The clone gives each device its own `wifi` object; otherwise a change to one
  // would reach the others seeded from the same signal constant. Index 149 gets an IP ending in
  // 1.249, and index 150 one ending in 2.100.
  const device: StoredDevice = structuredClone({
    macId: macOf(home.ban, 0x20, index),
    name,
    type,
    ip: `192.168.${1 + Math.floor(index / 150)}.${100 + (index % 150)}`,
    connectionType: ConnectionTypes.WIRELESS,
    accessPoint: home.gateway.macId,
    wifi: { network: "MAIN5G", channel: 44, strength: "strong" },
    linkMbps: 866,
    usageWeight,
    firstSeenAt: 0,
    ...more,
  });
  home.devices.push(device);
  return device;
}

function setOf(id: string, name: string, members: StoredDevice[]): StoredSet {
  return { id, name, devices: members.map(({ macId }) => macId), mobilityDevices: [], downtimes: [] };
}

export function addProfile(home: Home, name: string, members: StoredDevice[], more?: Partial<StoredProfile>) {
  // The id carries the account number because profiles are looked up by id across all households
  // of the customer.
  const set = setOf(`profile-${home.ban}-${home.profiles.length + 1}`, name, members);
  home.profiles.push({ ...set, initial: name.charAt(0), timezoneObject: home.timeZone, ...more });
}

export function addGroup(home: Home, name: string, members: StoredDevice[], more?: Partial<StoredGroup>) {
  const number = home.groups.length + 1;
  const set = setOf(`group-${home.ban}-${number}`, name, members);
  home.groups.push({ ...set, imageName: `group${String(number).padStart(2, "0")}`, ...more });
}

/** Tests of the last five months: the gateway's, each followed by one of a device. */
export function pastSpeedTests(world: World, { ban, site }: Home, device: StoredDevice): SpeedTest[] {
  // Seeding the noise with the account number makes the results repeatable; just the moments move
  // with the clock.
  const seed = seedOf(ban);
  return [2, 9, 23, 41, 58, 76, 110, 140, 175, 220, 270, 325, 380, 420].flatMap(
    (daysAgo, index): SpeedTest[] => {
      // The shift is less than six hours and the listed days lie at least a week apart, so the
      // list stays newest first.
      const at = world.now() - daysAgo * DAY_MS - Math.round(noise(seed, daysAgo) * 6 * HOUR_MS);
      // Both tests of a pair use the same noise and differ by `share`. On a 1000 Mbps plan the
      // gateway measures 900 to 1000 and the device 495 to 550, while a latency of 7 ms becomes 13
      // ms.
      const result = (share: number) => ({
        downloadMbps: Math.round(site.downloadMbps * share * (0.9 + noise(seed, daysAgo + 1) / 10)),
        uploadMbps: Math.round(site.uploadMbps * share * (0.86 + noise(seed, daysAgo + 2) / 10)),
        latencyMs: Math.round((4 + noise(seed, daysAgo + 3) * 6) / share),
      });
      const ofGateway = { id: `gateway-${ban}-${daysAgo}`, at, ...result(1) };
      // Indexes 2, 6 and 10 (23, 110 and 270 days ago) are network runs without a device test. In
      // the other pairs the device measured 40 seconds later and so stands first.
      if (index % 4 === 2) return [{ ...ofGateway, isNetworkRun: true }];
      return [
        { id: `device-${ban}-${daysAgo}`, at: at + 40_000, macId: device.macId, ...result(0.55) },
        ofGateway,
      ];
    },
  );
}
