import type { ServiceAddress } from "@quarvel/features/shop/address";
import { InputFieldId, type RegistrationValues } from "@quarvel/features/trial/names";

const { ADDRESS1, ADDRESS2, CITY, STATE, ZIP } = InputFieldId;

type Address = Partial<ServiceAddress>;

/** What an address that is picked fills in. A unit that the customer typed stays; the last pick's goes with it. */
export function valuesOfPick(address: Address, unit: string, lastPick?: Address): RegistrationValues {
  const otherUnit = unit === lastPick?.addressLine2 ? "" : undefined;
  return {
    [ADDRESS1]: address.addressLine1,
    [ADDRESS2]: address.addressLine2 ?? otherUnit,
    [CITY]: address.city,
    [STATE]: address.state,
    [ZIP]: address.zip,
  };
}
