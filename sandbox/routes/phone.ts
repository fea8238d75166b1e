/*
 * Tells which connection the phone has, with its Wi-Fi name or address, and lets a test change it.
 * The change is merged into the stored phone and answered through the same function as the
 * reading.
 */
import type { PhoneSituation } from "@quarvel/platform/phone-situation";
import { homesOf } from "../data/household/households";
import { phoneOf } from "../data/phone";
import { defineGuestRoutes, fail, type GuestCall } from "../frame/routes";

const CONNECTIONS: unknown[] = ["wifi", "cellular", "none"] satisfies PhoneSituation["connection"][];
const MOBILE_ADDRESS = "10.84.17.203";

function situation(call: GuestCall): PhoneSituation {
  const { wifiName, ...phone } = phoneOf(call);
  // A name that was set wins over that of the home network. Off Wi-Fi, wifiName is left out.
  if (phone.connection === "wifi") return { ...phone, wifiName: wifiName || homeWifiName(call) };
  return { ...phone, ipAddress: phone.connection === "cellular" ? MOBILE_ADDRESS : "" };
}

const homeWifiName = ({ customer, browser, now }: GuestCall) =>
  (customer && homesOf({ customer, browser, now })[0]?.networks.MAIN?.ssid) ?? "Home";

export default defineGuestRoutes({
  "GET /sandbox/phone": situation,

  /** { ownNumber: "5550100127", connection: "cellular" }: what is left out stays as it is. */
  "POST /sandbox/phone": (call) => {
    // The default serves the check alone: the body is merged without it, so a stored "cellular"
    // stays.
    const { connection = "wifi" } = call.body ?? {};
    if (!CONNECTIONS.includes(connection)) {
      return fail(400, { message: `Unknown connection, not one of ${CONNECTIONS.join(", ")}` });
    }
    Object.assign(phoneOf(call), call.body);
    return situation(call);
  },
});
