/*
 * Watches the street and unit in the form, searches addresses for them and offers the hits as
 * plain lines. A picked line is matched back to its hit, remembered, and written into the form
 * through `fill`.
 */
import {
  addressOfHit,
  type ServiceAddress,
  searchTextOf,
  tellSearchFailure,
  useAddressSuggestions,
} from "@quarvel/features/shop/address";
import { InputFieldId } from "@quarvel/features/trial/names";
import { useState } from "react";
import { useWatch } from "react-hook-form";
import type { RegistrationForm } from "./useRegistrationForm";
import { valuesOfPick } from "./valuesOfPick";

const { ADDRESS1, ADDRESS2 } = InputFieldId;

/** Suggests whole addresses for a street that is being typed, and fills the form with the one that is taken. */
export function useAddressLine({ control, report, fill }: RegistrationForm) {
  const [street = "", unit = ""] = useWatch({ control, name: [ADDRESS1, ADDRESS2] });
  const [picked, setPicked] = useState<Partial<ServiceAddress>>();
  // After a pick the street equals the picked line, so the search text turns empty instead of
  // asking for the same address again; editing the street resumes the search.
  const searchText =
    street === picked?.addressLine1 ? "" : searchTextOf({ addressLine1: street, addressLine2: unit });

  const search = useAddressSuggestions(searchText, {
    onError(error) {
      report.setAnalyticsAutocompleteAddress(false, 0, 0);
      tellSearchFailure(error);
    },
  });
  const { hits } = search;

  return {
    search,
    suggestions: hits?.flatMap(({ address }) => address ?? []) ?? [],
    pick(line: string) {
      const hit = hits?.find(({ address }) => address === line);
      if (!hit) return;
      const address = { addressLine1: line, ...addressOfHit(hit) };
      setPicked(address);
      // `picked` still holds the pick before this one, as the new state shows only at the next
      // render. The unit is compared with that older pick.
      fill(valuesOfPick(address, unit, picked));
      report.setAnalyticsAutocompleteAddress(true, 1, 1);
    },
  };
}
