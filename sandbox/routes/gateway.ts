import { API_EXPERIENCE, API_ROUTES } from "@quarvel/core/config/routes";
import type { ExtenderStatusAnswer, RouterStatusAnswer } from "@quarvel/features/home-network/gateway";
import type { UnitOutcome } from "@quarvel/features/home-network/restart";
import { serviceCheckup } from "../data/gateway/checkup";
import { internetLander } from "../data/gateway/lander";
import { changeNetwork } from "../data/gateway/wifi";
import { reboot } from "../data/household/changes";
import { homeOf } from "../data/household/households";
import type { Home } from "../data/household/model";
import { isUnitOnline } from "../data/household/status";
import { own } from "../frame/guards";
import { type Call, defineRoutes, text } from "../frame/routes";

const path = (route: keyof typeof API_ROUTES.DOMIVO) => `${API_EXPERIENCE}${API_ROUTES.DOMIVO[route]}`;

const home = (call: Call) => homeOf(call, call.account);

const askedExtender = (call: Call, { extenders }: Home) =>
  own(extenders.find(({ serialNo }) => serialNo === call.query.extenderSerial));

const DONE = text("OK");

export default defineRoutes({
  [`GET ${path("routerStatus")}`]: (call): RouterStatusAnswer => {
    const { gateway, networks } = home(call);
    if (!isUnitOnline(call, home(call), gateway)) return { status: "offline" };
    return {
      status: "online",
      ssids: [...new Set(Object.values(networks).map(({ ssid }) => ssid))],
      networks,
    };
  },

  [`GET ${path("extenderStatus")}`]: (call): ExtenderStatusAnswer => ({
    online: isUnitOnline(call, home(call), askedExtender(call, home(call))),
  }),

  [`GET ${path("routerReboot")}`]: (call) => {
    reboot(call, home(call).gateway);
    return DONE;
  },

  [`GET ${path("restartExtender")}`]: (call) => {
    reboot(call, askedExtender(call, home(call)));
    return DONE;
  },

  [`POST ${path("restartNetwork")}`]: (call): UnitOutcome[] => {
    const { gateway, extenders } = home(call);
    return [gateway, ...extenders].map((unit) => {
      reboot(call, unit);
      return { type: unit === gateway ? "rg" : "extender", success: unit.online };
    });
  },

  [`GET ${path("ssidUpdate")}`]: (call) => {
    changeNetwork(home(call), call.query.id, { ssid: call.query.data ?? "" });
    return DONE;
  },

  [`GET ${path("passphraseUpdate")}`]: (call) => {
    changeNetwork(home(call), call.query.id, { passphrase: call.query.data ?? "" });
    return DONE;
  },

  [`POST ${path("guestWifi")}`]: (call) => {
    const { GUEST } = home(call).networks;
    if (GUEST) GUEST.enabled = call.query.data === "true";
    return { success: GUEST !== undefined };
  },

  [`GET ${path("internetServiceCheckup")}`]: (call) => serviceCheckup(call, home(call)),

  [`GET ${path("internetLander")}`]: (call) => internetLander(call, home(call)),

  /** `{ online: true }` brings every unit back at once; `{ name: "Gateway", online: false }` keeps one away. */
  "POST /sandbox/units": (call) => {
    const { name, online }: { name?: string; online: boolean } = call.body;
    const { gateway, extenders } = home(call);
    const units = [gateway, ...extenders].filter((unit) => !name || unit.name === name);
    for (const unit of units) Object.assign(unit, { online, rebootingUntil: undefined });
    return units;
  },
});
