import { mayChange } from "./changesByGet";
import { guarded } from "./guards";
import { speaking } from "./language";
import { forGuests, type GuestCall, type Routes, refuse } from "./routes";

/**
 * What only an account's owner may do, by the end of its path. What concerns the user ID alone, such as its
 * notifications, is anybody's.
 */
export const FOR_OWNERS = [
  // Money
  "payments/one-click-payment",
  "payments/manage-auto-pay-data",
  "payments/add-payment-method",
  "payments/delete-method",
  "payments/update-method",
  "payments/add-update-security-card-on-file",

  // Purchases
  "add-to-cart-direct",
  "bring-your-device/add-to-cart",
  "wireless-add-ons/add-to-cart",
  "wireless-plan-configuration/add-to-cart",
  "device-upgrade/order",
  "fiber/add-items",
  "wireless-broadband/add-items",
  "wireless-broadband/submit-order",
  "buy/checkout/order",

  // Lines
  "pemberlo/update-safeguard-status",
  "activation/activation-action",
  "v1/data-packs",
  "msdb/ringmoat-update-settings-toggles",
  "mobile-security/start",
  "personal-assistant/activate",
  "personal-assistant/update-assistant-enabled",
  "personal-assistant/update-preferences",
  "personal-assistant/update-blocked-intents",
  "personal-assistant/delete-contacts",
  "locations/location-sharing",
  "site/service-changes",

  // Home
  "domivo/restart-network",
  "domivo/guest-wifi",
  "domivo/enable-vpn",
  "domivo/associate-mobility-device",
  "domivo/block-device",
  "domivo/block-mobility-device",
  "domivo/passphrase-update",
  "domivo/pause-cellular-device",
  "domivo/pause-device",
  "domivo/prioritize-device",
  "domivo/restart-extender",
  "domivo/router-reboot",
  "domivo/ssid-update",
  "domivo/update-device-name-and-type",
  "device-groups/create-device-group",
  "device-groups/update-device-group",
  "device-groups/pause-device-group",
  "device-groups/resume-device-group",
  "device-groups/delete-device-group",
  "advanced-profile/create-profile",
  "advanced-profile/update-profile",
  "advanced-profile/delete-profile",
  "advanced-profile/pause-profile",
  "wireless-only-profile/pause-profile",
  "internet-security/block",
  "smart-home/set-up",
  "smart-home/zone",
  "smart-home/set-trait",
  "smart-home/create-automation",
  "internet-backup/accept-terms",
  "internet-backup/hybrid-access",
  "return-equipment/remove-extender",
  "return-equipment/cancel-extender-service",
  "velora/submit-suspension",
  "tech-appointment/make-appointments",
  "tech-appointment/cancel-appointment",
  "case-management/case-submission",
];

/** Many an address answers a GET with what a POST there changes. */
export function isForOwners(name: string): boolean {
  const [method = "", path = ""] = name.split(" ");
  return mayChange({ method, path }) && FOR_OWNERS.some((end) => path.endsWith(`/${end}`));
}

/** Why an authorized user is refused, in words that are meant for them; nothing for owners. */
export function lackOfRights({ customer, language }: Pick<GuestCall, "customer" | "language">) {
  if (!customer?.mayOnlyLook) return undefined;
  const say = speaking({ language });
  return {
    errorTitle: say("Only the account owner can do this", "Solo el titular de la cuenta puede hacer esto"),
    errorMessage: say(
      "Ask them to do it, or to give your user ID more rights.",
      "Pídele que lo haga o que amplíe los permisos de tu ID de usuario.",
    ),
  };
}

/** Keeps what owners alone may do from everybody else. `name` is the route's, "POST /path". */
export function withRights(name: string, route: Routes[string]): Routes[string] {
  if (!isForOwners(name)) return route;
  return forGuests((call) => {
    const lack = lackOfRights(call);
    return lack ? refuse(403, lack) : guarded(route, call);
  });
}
