/*
 * Turns a store record into what the finder shows or draws: address texts, a phone number and a
 * map point. The address texts share one joining helper, and the full address is the multi-line
 * form with its line breaks replaced.
 */
import { getFormattedUSSubscriberPhoneNumber } from "@quarvel/core/utils/pure";
import { validateCoordinate } from "@quarvel/features/map";
import type { PhysicalAddress, StoreLocation, StoreRecord } from "@quarvel/features/store-finder/names";
import type { MapPoint } from "@quarvel/platform/map";

/**
 * Drops absent and empty parts before joining, so no separator is left over: "Dallas", no state
 * and "75201" become "Dallas, 75201" in townOf.
 */
const joined = (separator: string, ...parts: (string | undefined)[]) => parts.filter(Boolean).join(separator);

const townOf = ({ city, state, postal }: PhysicalAddress) => joined(", ", city, joined(" ", state, postal));

export const formatPhysicalAddressLines = (address: PhysicalAddress = {}): string =>
  joined("\n", address.street, address.street2, townOf(address));

export const getFullAddress = ({ physicalAddress }: StoreLocation = {}): string =>
  formatPhysicalAddressLines(physicalAddress).replaceAll("\n", ", ");

export const getShortAddress = ({ physicalAddress = {} }: StoreLocation = {}): string =>
  joined(", ", physicalAddress.street, physicalAddress.city);

/** As people read it. */
export const getPhone = ({ phoneNumber }: StoreRecord): string =>
  getFormattedUSSubscriberPhoneNumber(phoneNumber);

/** Where to draw a store, if that is known. */
export const placeOf = ({ storeLocation }: StoreRecord): MapPoint | undefined => {
  // Without latLon both values are undefined, and toDegrees turns them into NaN rather than 0.
  const { latitude, longitude } = storeLocation?.latLon ?? {};
  return validateCoordinate({ latitude: toDegrees(latitude), longitude: toDegrees(longitude) });
};

/** An empty text would read as the equator. */
const toDegrees = (value: number | string | undefined) => (value === "" ? undefined : Number(value));
