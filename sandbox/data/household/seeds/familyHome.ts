/*
 * Furnishes a home with enough variety to show the different states of devices, profiles, groups,
 * backup and smart home. Extenders come first because devices point to their MAC addresses, and
 * devices come before the profiles, groups, exceptions and motion zones that refer to them.
 * Moments are counted back from the world's clock at the time of seeding. The helpers at the end
 * build a downtime that is already running and the smart home with its motion history.
 */
import {
  type Downtime,
  ExtenderModel,
  DeviceGroups as Kind,
  WEEKDAYS,
} from "@quarvel/features/home-network/names";
import { DAY_MS, HOUR_MS, MINUTE_MS } from "../../../frame/clock";
import type { World } from "../../../frame/world";
import type { Home, SmartHome, StoredDevice } from "../model";
import { wallClock } from "../timeZones";
import {
  addDevice,
  addExtender,
  addGroup,
  addProfile,
  FAIR_SIGNAL,
  ON_WIRE,
  PHONE_IP,
  pastSpeedTests,
  WEAK_SIGNAL,
} from "./emptyHome";

/** Jane's: a bit of everything, and a device in each state. */
export function furnishFamilyHome(world: World, home: Home) {
  const daysAgo = (days: number) => world.now() - days * DAY_MS;
  // Kept as a partial device, so that it can be passed to `addDevice` alone or spread together
  // with a signal. Without it a device talks to the gateway.
  const upstairs = { accessPoint: addExtender(home, "Upstairs extender", ExtenderModel.EXTENDER_4991).macId };
  const garage = { accessPoint: addExtender(home, "Garage extender", ExtenderModel.EXTENDER_4971).macId };
  home.networks.GUEST = {
    networkId: "2",
    ssid: "JaneGuests",
    passphrase: "welcome-to-the-porch",
    frequency: "2.4GHz",
    authenticationType: "WPA",
    guest: true,
    enabled: true,
  };

  // The phone is known twice: by its MAC address as a device of the home and by `associatedCtn` as
  // a line. It is kept in a variable for the profile and the speed tests below.
  const phone = addDevice(home, "Jane's Lumo 12", Kind.MOBILE, 260, {
    ip: PHONE_IP,
    associatedCtn: world.customer.ctn,
  });
  addDevice(home, "Theo's Lumo 10", Kind.MOBILE, 380, upstairs);
  addDevice(home, "Work laptop", Kind.COMPUTER, 620);
  addDevice(home, "Game console", Kind.GAME, 700, upstairs);
  const tv = addDevice(home, "Living room TV", Kind.TV, 1100, { ...ON_WIRE, isPriority: true });
  // An endless pause of the device itself, independent of a profile or group; `standingOfDevice`
  // reports it without an end time.
  addDevice(home, "Bedroom TV", Kind.TV, 240, { ...upstairs, pausedUntil: Number.POSITIVE_INFINITY });
  const tablet = addDevice(home, "Slate 8", Kind.TABLET, 210, upstairs);
  const speaker = addDevice(home, "Kitchen speaker", Kind.ENTERTAINMENT, 45, FAIR_SIGNAL);
  const thermostat = addDevice(home, "Thermostat", Kind.SMARTDEVICE, 1, FAIR_SIGNAL);
  const lamp = addDevice(home, "Floor lamp", Kind.SMARTDEVICE, 0.3, FAIR_SIGNAL);
  // The two spreads do not collide: one sets the access point, the other the wireless link and its
  // speed.
  const camera = addDevice(home, "Doorbell camera", Kind.CAMERA, 130, { ...garage, ...WEAK_SIGNAL });
  const watch = addDevice(home, "Jane's watch", Kind.WEARABLE, 4, FAIR_SIGNAL);
  const hub = addDevice(home, "Home hub", Kind.HUB, 6, ON_WIRE);
  // No type and no usage, as for a device that nobody has identified. The block is the device's
  // own, so it outranks a pause in `standingOf`.
  addDevice(home, "Unknown device", undefined, 0, { ...WEAK_SIGNAL, blocked: true, firstSeenAt: daysAgo(1) });
  addDevice(home, "Printer", Kind.PRINTER, 2, { ...FAIR_SIGNAL, leftAt: daysAgo(3) });
  // Its `wifi` refers to the guest network created above. `leftAt` makes it offline whatever the
  // state of its access point.
  addDevice(home, "Visitor's phone", Kind.MOBILE, 150, {
    wifi: { network: "GUEST", channel: 6, strength: "fair" },
    firstSeenAt: daysAgo(15),
    leftAt: daysAgo(12),
  });
  addDevice(home, "E-reader", Kind.OTHER, 3, { ...FAIR_SIGNAL, leftAt: daysAgo(45) });

  // The profile holds the phone as a device and its line as a mobility device, so a pause of the
  // profile reaches both.
  addProfile(home, "Jane", [phone, watch], { mobilityDevices: [world.customer.ctn] });
  // The first downtime runs now; the second is disabled and is filtered out by `schedulesOf`. For
  // a profile in a home, downtimes count just under the `new` flag choice. No `schedule` is set
  // here, so the legacy choice finds nothing to apply.
  addProfile(home, "Kids", [tablet], {
    downtimes: [
      runningDowntime(world, home),
      {
        name: "School nights",
        days: WEEKDAYS.slice(0, 5),
        startTime: "9:30pm",
        endTime: "6:30am",
        enabled: false,
      },
    ],
  });
  addGroup(home, "Living room", [tv, speaker]);
  addGroup(home, "Smart home", [thermostat, lamp, camera, hub]);

  home.speedTests = pastSpeedTests(world, home, phone);
  // Theo's phone was made a backup device before Jane's.
  home.backup.allowedCtns = world.customer.accounts.flatMap(({ lines }) => lines[1]?.ctn ?? []);
  home.securityExceptions = [
    { id: "exception-1", url: "updates.doorcam.example", macId: camera.macId, allowedAt: daysAgo(6) },
    { id: "exception-2", url: "radio.tunebox.example", macId: speaker.macId, allowedAt: daysAgo(31) },
  ];
  home.smartHome = smartHome(world, { speaker, thermostat, lamp });
}

/** Began within the last hour, so that the home shows a scheduled pause at whatever time it is opened. */
function runningDowntime(world: World, { timeZone }: Home): Downtime {
  // The start is rounded down to the full hour in the home's own zone, and the end is three hours
  // later, so at least two hours remain when it is seeded. At 22:40 the hour is 22, which gives
  // "10:00pm" to "1:00am"; hour 0 becomes "12:00am". Listing every weekday lets it run whatever
  // the day and across midnight.
  const hour = Math.floor(wallClock(world.now(), timeZone).minute / 60);
  const timeText = (hours: number) => `${hours % 12 || 12}:00${hours % 24 < 12 ? "am" : "pm"}`;
  return {
    name: "Screen break",
    days: [...WEEKDAYS],
    startTime: timeText(hour),
    endTime: timeText(hour + 3),
    enabled: true,
  };
}

type Sensors = Record<"speaker" | "thermostat" | "lamp", StoredDevice>;

function smartHome(world: World, { speaker, thermostat, lamp }: Sensors): SmartHome {
  // The values must rise, because the events are stored newest first. Each event is moved back by
  // a further minute per index: the second one, 1.2 hours, lies 73 minutes back. The events rotate
  // through the same three devices that have zones, and last from 20 to 199 seconds.
  const hoursAgo = [0.3, 1.2, 2.6, 5, 8.4, 13, 21, 26, 31, 47, 52, 75, 99, 122, 149];
  // `readyAt` lies in the past, so `smartHomeStateOf` answers "ready". The smart devices have ids
  // of their own, apart from the MAC addresses of the zones, and the automation refers to them by
  // `deviceId`.
  return {
    readyAt: world.now() - 60 * DAY_MS,
    hasChosenDevices: true,
    zones: [
      { macId: speaker.macId, zoneName: "Kitchen", locationId: "2", sensitivityLevel: "medium" },
      { macId: thermostat.macId, zoneName: "Hallway", locationId: "3", sensitivityLevel: "high" },
      { macId: lamp.macId, zoneName: "Living room", locationId: "1", sensitivityLevel: "low" },
    ],
    motionEvents: hoursAgo.map((hours, index) => ({
      macId: ([speaker, thermostat, lamp][index % 3] ?? speaker).macId,
      at: world.now() - hours * HOUR_MS - index * MINUTE_MS,
      seconds: 20 + ((index * 47) % 180),
    })),
    devices: [
      { deviceId: "lamp", name: "Floor lamp", traits: { onOffTrait: "on" } },
      { deviceId: "garage", name: "Garage door", traits: { openCloseTrait: "close" } },
      { deviceId: "lock", name: "Front door lock", traits: { lockStateTrait: "locked" } },
      { deviceId: "fan", name: "Ceiling fan", traits: { fanControlTrait: "off" } },
    ],
    automations: [
      {
        id: "automation-1",
        name: "Welcome home",
        starter: { deviceId: "garage", state: "open" },
        actions: [{ deviceId: "lamp", state: "on" }],
      },
    ],
  };
}
