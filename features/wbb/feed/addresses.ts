import type { WbbFullAddress } from "@quarvel/features/wbb/names";

interface DeliveryAddress {
  street1?: string;
  streetNr?: string;
  streetName?: string;
  streetType?: string;
}

const isEmpty = (record: object | undefined) => !record || Object.keys(record).length === 0;

/** Begins with a blank: it follows a caption or stands inside a sentence. */
export function getServiceAddress(address: WbbFullAddress | undefined): string {
  if (!address || isEmpty(address)) return "";
  const { addressLine1, streetNumber = "", streetName = "", streetType = "" } = address;
  return ` ${addressLine1 || `${streetNumber} ${streetName} ${streetType}`}`;
}

export function getDeliveryAddress(address: DeliveryAddress | undefined): string {
  if (!address || isEmpty(address)) return "";
  const { street1, streetNr = "", streetName = "", streetType = "" } = address;
  return ` ${street1 || `${streetNr} ${streetName} ${streetType}`}`;
}

type City = Pick<WbbFullAddress, "city" | "stateOrProvince" | "postCode">;

export const getAddressLocation = ({ city = "", stateOrProvince = "", postCode = "" }: City) =>
  `${city}, ${stateOrProvince} ${postCode}`;
