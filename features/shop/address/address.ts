export const AddressType = {
  SHIPPING_ADDRESS: "SHIPPING_ADDRESS",
  SERVICE_ADDRESS: "SERVICE_ADDRESS",
} as const;
export type AddressType = keyof typeof AddressType;

export interface ServiceAddress {
  addressLine1: string;
  addressLine2?: string;
  city?: string;
  state?: string;
  zip: string;
  /** The address service's own name for a place. An address that was typed by hand has none. */
  glid?: string;
}

/** A suggestion: the whole address in one line, and its parts. */
export interface AddressHit extends Partial<ServiceAddress> {
  address?: string;
}

/** The parameters by which a page's cards are asked for an address. */
export const buildAddressToBE = ({ addressLine1, addressLine2, zip, glid }: ServiceAddress) => ({
  addressLine1,
  addressLine2: addressLine2 || undefined,
  zip,
  glid,
});

export const isZip = (zip: string) => /^\d{5}$/.test(zip);
