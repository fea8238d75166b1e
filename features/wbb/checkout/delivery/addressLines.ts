import { getServiceAddress } from "@quarvel/features/wbb/feed";
import type { WbbFullAddress } from "@quarvel/features/wbb/names";
import type { WbbDeliveryAddress } from "../records";

/** The gateway goes where it will stand, unless the customer wants it elsewhere. */
export const deliveryTo = (address: WbbFullAddress): WbbDeliveryAddress => ({
  street1: [getServiceAddress(address).trim(), address.addressLine2].filter(Boolean).join(", "),
  city: address.city,
  stateOrProvince: address.stateOrProvince,
  postCode: address.postCode,
});

/** The post writes "12 OAK ST APT 4 DALLAS TX 75201"; people want commas, and the whole code. */
export function addCommasAndReplacePostCodeInAddress(address: WbbDeliveryAddress): WbbDeliveryAddress {
  const { cassAddressLines, postCode, postalCode, city } = address;
  if (!cassAddressLines?.length) return address;
  const lines = cassAddressLines.map((line) => {
    const withCode = postCode && postalCode ? line.replace(postCode, () => postalCode) : line;
    const withCity = city ? withCode.replace(city, () => `${city},`) : withCode;
    return withCity.replace(" APT ", ", APT ");
  });
  return { ...address, cassAddressLines: lines };
}

export function linesOf(address: WbbDeliveryAddress): string[] {
  const { cassAddressLines = [], street1, city, stateOrProvince, postCode } = address;
  if (cassAddressLines.length) return addCommasAndReplacePostCodeInAddress(address).cassAddressLines ?? [];
  const place = [city, [stateOrProvince, postCode].filter(Boolean).join(" ")].filter(Boolean).join(", ");
  return [street1, place].filter((line) => !!line) as string[];
}
