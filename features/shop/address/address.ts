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

/** A suggestion of the address service: the whole address in one line, and its parts. */
export interface AddressHit {
  glid?: string;
  address?: string;
  /** Number and street. */
  baseAddress?: string;
  unitValue?: string;
  /** The second line in full, "APT 4". */
  subAddress?: string;
  city?: string;
  state?: string;
  zip5?: string;
  /** With the four digits of the delivery route. */
  postCode?: string;
}

/** What a suggestion says of a place; what it leaves out, the customer may have typed. */
export function addressOfHit(hit: AddressHit): Partial<ServiceAddress> {
  const { glid, address, city, state } = hit;
  const parts = {
    addressLine1: hit.baseAddress ?? address,
    addressLine2: hit.subAddress || hit.unitValue,
    city,
    state,
    zip: hit.zip5 ?? hit.postCode?.slice(0, 5),
    glid,
  };
  return Object.fromEntries(Object.entries(parts).filter(([, part]) => part));
}

/** The parameters by which a page's cards are asked for an address. */
export const buildAddressToBE = ({ addressLine1, addressLine2, zip, glid }: ServiceAddress) => ({
  addressLine1,
  addressLine2: addressLine2 || undefined,
  zip,
  glid,
});

export const isZip = (zip: string) => /^\d{5}$/.test(zip);
