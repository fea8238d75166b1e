/*
 * Reads and changes the smart home of the account's household. `read` and `change` build one route
 * each, find the home and pass it to a small function. Changes alter that home in place and then
 * answer with the whole smart home view, so the client needs no second request. Slow steps, such
 * as setting up or moving a door, are stored as times in the future and not waited for.
 */
import { QUERY_API_ROUTES } from "@quarvel/core/config/routes";
import { DeviceGroups } from "@quarvel/features/home-network/names";
import type { MotionDeviceChange, Sensitivity, SmartHomeChanges } from "@quarvel/features/smart-home";
import { homeOf } from "../data/household/households";
import type { Home, MotionZone } from "../data/household/model";
import { automationsView, liveMotion, smartHomeView } from "../data/smart-home/views";
import { SECOND_MS } from "../frame/clock";
import { own } from "../frame/guards";
import { type Call, defineRoutes } from "../frame/routes";

/**
 * `baseUrl` is split off so that `routes` holds only the paths below it.
 */
const { baseUrl, ...routes } = QUERY_API_ROUTES.SMART_HOME;

const SET_UP_MS = 4 * SECOND_MS;
/** Longer than the app looks what became of a press. */
const DOOR_MS = 7 * SECOND_MS;

const read = (route: keyof typeof routes, answer: (call: Call, home: Home) => unknown) => ({
  [`GET ${baseUrl}/${routes[route]}`]: (call: Call) => answer(call, homeOf(call, call.account)),
});

/**
 * `Route` ties the path to the type of its body, so `apply` gets the right shape for its route.
 * What `apply` returns is ignored; it must change `home` itself.
 */
const change = <Route extends keyof SmartHomeChanges>(
  route: Route,
  apply: (home: Home, body: SmartHomeChanges[Route], call: Call) => void,
) => ({
  [`POST ${baseUrl}/${routes[route]}`]: (call: Call) => {
    const home = homeOf(call, call.account);
    apply(home, call.body, call);
    return smartHomeView(call, home);
  },
});

/**
 * Callers use the result without a check of their own; a `macId` without a zone goes through `own`
 * as undefined.
 */
const zoneOf = ({ smartHome }: Home, macId?: string) =>
  own(smartHome.zones.find((zone) => zone.macId === macId));

/**
 * An empty name falls back to the device's own name, and an empty sensitivity to "medium". The
 * device is looked up only when the name is needed.
 */
const zoneFrom = (
  home: Home,
  { macId, zoneName, locationId, sensitivityLevel }: MotionDeviceChange,
): MotionZone => ({
  macId,
  zoneName: zoneName || own(home.devices.find((device) => device.macId === macId)).name,
  locationId,
  sensitivityLevel: (sensitivityLevel || "medium") as Sensitivity,
});

export default defineRoutes({
  ...read("home", smartHomeView),
  ...read("motionHistory", (_call, { smartHome }) => ({ events: smartHome.motionEvents })),
  ...read("liveMotion", (call, home) => liveMotion(call, zoneOf(home, call.query.macId))),
  ...read("automations", (call, home) => ({ automations: automationsView(call, home) })),

  ...change("setUp", ({ smartHome, devices }, _body, call) => {
    // A repeated set-up must not restart the wait or switch the devices back to "off".
    if (smartHome.readyAt !== undefined) return;
    smartHome.readyAt = call.now() + SET_UP_MS;
    smartHome.devices = devices
      .filter(({ type }) => type === DeviceGroups.SMARTDEVICE || type === DeviceGroups.TV)
      .map(({ macId, name }) => ({ deviceId: macId, name, traits: { onOffTrait: "off" } }));
  }),

  ...change("motionDevices", (home, { addWifiMotionDevices: added, removeWifiMotionDevices: removed }) => {
    const { smartHome } = home;
    // True for records of devices that this change neither adds nor removes.
    const isUntouched = ({ macId }: { macId: string }) =>
      ![...added, ...removed].some((record) => record.macId === macId);
    // Old zones of added devices are dropped too, so adding a device again replaces its zone and
    // does not double it.
    smartHome.zones = [
      ...smartHome.zones.filter(isUntouched),
      ...added.map((record) => zoneFrom(home, record)),
    ];
    // Events of the devices named in the change go as well, even when a device is added again.
    smartHome.motionEvents = smartHome.motionEvents.filter(isUntouched);
    smartHome.hasChosenDevices = true;
  }),

  ...change("zone", (home, record) => Object.assign(zoneOf(home, record.macId), zoneFrom(home, record))),

  ...change("setTrait", ({ smartHome }, { deviceId, trait, state }, call) => {
    const device = own(smartHome.devices.find((each) => each.deviceId === deviceId));
    const from = own(device.traits[trait]);
    // Asking for the present state must not start another door movement.
    if (from === state) return;
    device.traits[trait] = state;
    // The trait holds the new state at once, while `moving` remembers the old one for 7 seconds:
    // pressed at 10000, it lasts until 17000.
    if (trait === "openCloseTrait") device.moving = { from, until: call.now() + DOOR_MS };
  }),

  ...change("createAutomation", ({ smartHome: { automations } }, { name, starter, actions }) => {
    // The number is taken before the insertion: with two automations the new one becomes
    // `automation-3` and comes first. Removing automations would let a number repeat.
    automations.unshift({ id: `automation-${automations.length + 1}`, name, starter, actions });
  }),
});
