import { asZipCode } from "@quarvel/core/utils/pure";
import { useState } from "react";
import { type AddressType, addressOfHit, isZip, type ServiceAddress } from "./address";
import {
  MIN_ADDRESS_LINE1_CHARS_BEFORE_FETCHING_ADDRESSES,
  MIN_ADDRESS_LINE2_CHARS_BEFORE_FETCHING_ADDRESSES,
} from "./addressService";
import { tellSearchFailure } from "./tellSearchFailure";
import { useAddressSuggestions } from "./useAddressSuggestions";

export function useAddressForm(onChosen: (address: ServiceAddress) => void, addressType?: AddressType) {
  const [address, setAddress] = useState<ServiceAddress>({ addressLine1: "", addressLine2: "", zip: "" });
  const [picked, setPicked] = useState<Partial<ServiceAddress>>();
  const [wasTried, setWasTried] = useState(false);
  const search = useAddressSuggestions(picked ? "" : searchTextOf(address), {
    addressType,
    onError: tellSearchFailure,
  });
  const hits = search.hits ?? [];
  const { addressLine1, addressLine2, zip } = address;
  const street = addressLine1.trim();

  /** Another street, unit or ZIP code is no longer the place that was picked. */
  const retype = (change: Partial<ServiceAddress>) =>
    setAddress({ addressLine1, addressLine2, zip, ...change });

  return {
    address,
    search,
    suggestions: hits.flatMap((hit) => hit.address ?? []),
    lacksStreet: wasTried && !street,
    lacksZip: wasTried && !isZip(zip),
    setStreet(typed: string) {
      setPicked(undefined);
      // Another street doesn't have the apartment that was picked with the last one.
      const isLastPicks = addressLine2 && addressLine2 === picked?.addressLine2;
      retype({ addressLine1: typed, ...(isLastPicks && { addressLine2: "" }) });
    },
    setUnit: (typed: string) => retype({ addressLine2: typed }),
    setZip: (typed: string) => retype({ zip: asZipCode(typed) }),
    pick(line: string) {
      const hit = hits.find(({ address }) => address === line);
      const place = hit ? addressOfHit(hit) : {};
      // A building's id would take the place of the apartment that was typed.
      if (addressLine2?.trim() && !place.addressLine2) delete place.glid;
      setPicked(place);
      setAddress({ addressLine1: line, addressLine2, zip, ...place });
    },
    submit() {
      setWasTried(true);
      if (street && isZip(zip))
        onChosen({ ...address, addressLine1: street, addressLine2: addressLine2?.trim() });
    },
  };
}

/** Too few letters mean anything. */
export function searchTextOf({ addressLine1 = "", addressLine2 = "" }: Partial<ServiceAddress>): string {
  const [street, unit] = [addressLine1.trim(), addressLine2.trim()];
  if (street.length < MIN_ADDRESS_LINE1_CHARS_BEFORE_FETCHING_ADDRESSES) return "";
  return unit.length < MIN_ADDRESS_LINE2_CHARS_BEFORE_FETCHING_ADDRESSES ? street : `${street} ${unit}`;
}
