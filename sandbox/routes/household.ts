import { API_EXPERIENCE, API_ROUTES } from "@quarvel/core/config/routes";
import type { ConnectedDevices, MobilityDevices } from "@quarvel/features/home-network/names";
import { comeBackAsStrangers, outageAt } from "../data/household/changes";
import { homeOf, householdOf } from "../data/household/households";
import type { Backup } from "../data/household/model";
import { serviceStateOf } from "../data/household/status";
import {
  cellularDevices,
  hardwareDevices,
  networkDevices,
  profiles,
  totalDailyUsage,
} from "../data/household/views";
import { defineRoutes } from "../frame/routes";

interface Happening {
  outage?: "area" | "point" | "none";
  /** The customer's first line carries the home, at once. */
  onBackup?: boolean;
  backup?: Partial<Backup>;
  gatewayOnline?: boolean;
  /** The names of those that come back under another address, as phones do after a new Wi-Fi name. */
  strangers?: string[];
}

export default defineRoutes({
  [`GET ${API_EXPERIENCE}${API_ROUTES.DOMIVO.connectedDevices}`]: (call): ConnectedDevices => {
    const home = homeOf(call, call.account);
    return {
      devices: networkDevices(call, home),
      hardwareDevices: hardwareDevices(call, home),
      mobilityDevices: cellularDevices(call),
      profiles: profiles(call, home),
      totalDailyUsage: totalDailyUsage(call, home),
    };
  },

  [`GET ${API_EXPERIENCE}${API_ROUTES.DOMIVO.connectedMobilityDevices}`]: (call): MobilityDevices => ({
    mobilityDevices: cellularDevices(call),
    profiles: profiles(call, householdOf(call, call.account)),
  }),

  /** Lets something happen to the home of `ban`, else to the signed-in customer's first. */
  "POST /sandbox/household": (call) => {
    const home = homeOf(call, call.account);
    const { outage, onBackup, backup, strangers, gatewayOnline = home.gateway.online }: Happening = call.body;
    if (strangers) comeBackAsStrangers(call, home, strangers);
    if (outage) home.site.outage = outage === "none" ? undefined : outageAt(call, home.site.position, outage);
    // A phone that stands ready needs a moment to take over.
    if (home.backup.serving && outage && outage !== "none") home.backup.serving.readyAt = call.now() + 4000;
    if (onBackup === false) home.backup.serving = undefined;
    if (onBackup) {
      const { ctn } = call.customer;
      home.backup = { hasAcceptedTerms: true, allowedCtns: [ctn], serving: { ctn, readyAt: call.now() } };
    }
    Object.assign(home.backup, backup);
    home.gateway.online = gatewayOnline;
    return { serviceState: serviceStateOf(call, home) };
  },
});
