import type { ImpressionClick } from "@quarvel/core/analytics";
import { logger } from "@quarvel/core/logger";
import { getFormattedUSSubscriberPhoneNumber } from "@quarvel/core/utils/pure";
import { text } from "@quarvel/features/services/texts";
import type { NativeFlowRequest } from "@quarvel/frame/navigation/native-flow";
import type { NavigationAction } from "@quarvel/frame/navigation/url-handler";

export interface QuickAction {
  cta?: NativeFlowRequest;
  /** One of `ServiceLanderIconType`. */
  icon?: string;
  analytics?: { impressionLinkClick?: ImpressionClick };
}

export interface WirelessDevice {
  id: string;
  accountNumber?: string;
  phoneNumber?: string;
  firstName?: string;
  lastName?: string;
  planName?: string;
  deviceName?: string;
  manufacturer?: string;
  connectedCarDetails?: { make?: string; model?: string };
  statusBadgeText?: string;
  statusBadgeType?: string;
  /** Stands in the device name's place. */
  statusMessageText?: string;
  icon?: string;
  imageUrl?: string;
  upgradeOffer?: { upgradeOfferTitle?: string; url?: string };
  secondaryCta?: QuickAction[];
  /** For a line that the app has no dashboard for. */
  viewDeviceDetailsOnWebCta?: { cta?: { ctaActions?: NavigationAction[] } };
  analytics?: { impressionLinkClick?: ImpressionClick };
}

export const ServiceLanderIconType = {
  EXCLAMATION: "exclamation",
  PLUS: "plus",
  OFFER: "offer",
  CLOCK: "clock",
  PAUSE: "pause",
  PHONE: "phone",
  CART: "cart",
} as const;

const ICON_NAMES = new Map<string | undefined, string>([
  [ServiceLanderIconType.EXCLAMATION, "ExclamationCircle"],
  [ServiceLanderIconType.PLUS, "PlusCircle"],
  [ServiceLanderIconType.OFFER, "Offer"],
  [ServiceLanderIconType.CLOCK, "Clock"],
  [ServiceLanderIconType.PAUSE, "Pause"],
  [ServiceLanderIconType.PHONE, "Phone"],
  [ServiceLanderIconType.CART, "ShoppingCart"],
]);

export function mapServiceLanderIconTypeToMyQuarvelIconName(word: string | undefined): string {
  const name = ICON_NAMES.get(word);
  if (!name) logger.warn("Unknown icon type passed to mapServiceLanderIconTypeToMyQuarvelIconName:", word);
  return name ?? "";
}

const STATUS_BADGE_TYPES = [
  "badgePrimaryActive",
  "badgePrimaryNeutral",
  "badgePrimarySuccess",
  "badgePrimaryUrgent",
  "badgePrimaryWarning",
  "badgeSecondaryActive",
  "badgeSecondaryNeutral",
  "badgeSecondarySuccess",
  "badgeSecondaryUrgent",
];

const isValidStatusBadgeType = (type = "") => STATUS_BADGE_TYPES.includes(type);

interface DeviceWords {
  badge?: string;
  top: string;
  middle: string;
  bottom?: string;
}

/** What a line's row says, from top to bottom. */
export function wordsOf(device: WirelessDevice): DeviceWords {
  const { connectedCarDetails: car, planName } = device;
  const badge = isValidStatusBadgeType(device.statusBadgeType) ? device.statusBadgeText : undefined;
  if (car) {
    const middle = `${car.make ?? ""} ${car.model ?? ""}`.trim();
    return { badge, top: planName || text("services.connectedCar"), middle };
  }
  const name = device.firstName ?? planName;
  const number = getFormattedUSSubscriberPhoneNumber(device.phoneNumber);
  const bottom = device.statusMessageText || createDeviceNameWithoutManufacturer(device);
  return { badge, top: name || number, middle: name ? number : "", bottom };
}

const createDeviceNameWithoutManufacturer = ({ deviceName = "", manufacturer }: WirelessDevice) =>
  manufacturer && deviceName.startsWith(manufacturer)
    ? deviceName.slice(manufacturer.length).trim()
    : deviceName;
