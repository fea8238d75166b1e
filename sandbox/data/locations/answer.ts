/*
 * Puts together the whole answer for the location pages: devices, account facts, labels, a
 * promotion and page reports. locationAnswer maps the account's lines through deviceLocation,
 * which adds a place to those that are shared and active. Places are not measured but computed as
 * fixed offsets from the customer's home. The list kept by sharingOf decides both what is shown of
 * a line and whether the account has consented.
 */
import type { DeviceLocation, LocationAnswer } from "@quarvel/features/locations";
import type { Call } from "../../frame/routes";
import { defineShare } from "../../frame/world";
import type { Address } from "../customers";
import { phoneOf } from "../phone";
import { placeOf } from "../places";
import { pageReport } from "../services/reports";
import { devicePictureUrl } from "../shop/catalogue/devices";
import { allLinesOf, lineState, type WirelessLine } from "../wireless/lines";
import { locationLabels, tovrinTexts } from "./labels";

export const TOVRIN_STORE_PATH = "/apps/tovrin";

/** The lines that share their location. An account has consented while there is one. */
export const sharingOf = defineShare(() => ({ ctns: [] as string[] }));

/** For customers without home internet. */
const BILLING_ADDRESS: Address = { street: "905 Larkspur Avenue", city: "Austin", state: "TX", zip: "78704" };

/** Where the lines are, in their order and in degrees from home. The first and the third make one marker. */
const WHEREABOUTS = [
  { north: 0, east: 0, radius: 15, minutesAgo: 0, battery: 82 },
  { north: 0.017, east: 0.019, radius: 90, minutesAgo: 4, battery: 18, street: "2200 Bluebonnet Lane" },
  { north: -0.0008, east: 0.0011, radius: 40, minutesAgo: 75, battery: 64, street: "1502 Mesquite Street" },
  { north: 0.006, east: -0.021, radius: 250, minutesAgo: 12, battery: 47, street: "310 Cedar Bend Drive" },
];

/**
 * The account in view comes first, then the first of the customer's accounts with internet. The
 * last resort must be BILLING_ADDRESS itself, not a copy, because locationAnswer recognizes it by
 * identity and then leaves out the coordinate.
 */
const homeAddressOf = ({ account, customer }: Call) =>
  (account.internet ?? customer.accounts.find(({ internet }) => internet)?.internet)?.address ??
  BILLING_ADDRESS;

function deviceLocation(call: Call, line: WirelessLine, index: number): DeviceLocation {
  // The prefix covers each state whose name begins with "suspended", not one exact value.
  const isSuspended = lineState(call, line).startsWith("suspended");
  const properties = {
    ctn: line.ctn,
    lineNickname: line.name,
    deviceName: line.device.name,
    imageUrl: devicePictureUrl(call, line.device),
    takesCalls: line.device.category === "phone",
    isCurrentDevice: line.ctn === (phoneOf(call).ownNumber || call.customer.ctn),
    isShared: sharingOf(call).ctns.includes(line.ctn),
    isSuspended,
  };
  // A line that is not shared or not active keeps its properties but gets no geometry, address,
  // time or battery level.
  if (!properties.isShared || lineState(call, line) !== "active") return { properties };

  // The first home, whichever is in view: the family does not move with the account switcher.
  const home = homeAddressOf({ ...call, account: call.customer.accounts[0] });
  const { latitude, longitude } = placeOf(home);
  const {
    north,
    east,
    radius,
    minutesAgo,
    battery,
    street = home.street,
  } = WHEREABOUTS[index % WHEREABOUTS.length];
  // Beyond the fourth line the places repeat, farther out: indexes 0 to 3 give 1, 4 to 7 give 1.5.
  // Index 5 takes the second entry, so its north offset is 0.017 * 1.5 = 0.0255 degrees. An entry
  // with zero offsets stays at home in any round.
  const round = 1 + Math.floor(index / WHEREABOUTS.length) / 2;
  return {
    geometry: [
      {
        coordinate: { latitude: latitude + north * round, longitude: longitude + east * round },
        confidenceRadius: radius,
      },
    ],
    properties: {
      ...properties,
      address: `${street}, ${home.city}`,
      locatedAt: call.now() - minutesAgo * 60_000,
      batteryLevel: battery,
      isCharging: line.device.category === "tablet",
    },
  };
}

/**
 * The path is appended directly, so it is either empty or starts with a slash: "/locations" gives
 * "controls/locations".
 */
const page = (name: string, path: string) => pageReport(name, `controls${path}`).pageLoad;

export function locationAnswer(call: Call): LocationAnswer {
  const lines = allLinesOf(call);
  // Here the account in view counts, so the service address can differ from the home around which
  // the devices are placed.
  const home = homeAddressOf(call);
  return {
    devices: lines.map((line, index) => deviceLocation(call, line, index)),
    metadata: {
      isAccountConsent: sharingOf(call).ctns.length > 0,
      isInternetAccount: lines.length === 0,
      serviceAddress: { formattedAddress: `${home.street}, ${home.city}, ${home.state} ${home.zip}` },
      // Billing addresses are not surveyed.
      coordinate: home === BILLING_ADDRESS ? undefined : placeOf(home),
    },
    labels: locationLabels[call.language],
    promo: {
      ...tovrinTexts[call.language],
      ctaAction: {
        actionType: "navigate",
        deepLink: "tovrin://home",
        appStoreUrl: `${call.site}${TOVRIN_STORE_PATH}`,
      },
    },
    pages: {
      activityLander: page("Controls", ""),
      consentIntroductionPage: page("Location sharing introduction", "/locations/introduction"),
      consentChooseDevicesPage: page("Location sharing devices", "/locations/devices"),
      expandedLocationPage: page("Device locations", "/locations"),
      locationSettingsPage: page("Location settings", "/locations/settings"),
      unsavedChangesModal: page("Location unsaved changes", "/locations/unsaved"),
    },
  };
}
