import { appConfig, QUERY_API_ROUTES } from "@quarvel/core/config";
import { network, RequestMethod } from "@quarvel/core/network";
import { type ServiceResult, until } from "@quarvel/core/utils/pure";
import { type AddressHit, AddressType } from "./address";

export const DELAY_BEFORE_FETCHING_SUGGESTED_ADDRESSES = 1000;
export const MIN_ADDRESS_LINE1_CHARS_BEFORE_FETCHING_ADDRESSES = 3;
export const MIN_ADDRESS_LINE2_CHARS_BEFORE_FETCHING_ADDRESSES = 1;
const SUGGESTIONS_WANTED = 3;

const { ruskellBaseUrl, autoComplete } = QUERY_API_ROUTES.RUSKELL;
const baseUrlRuskellService = () => appConfig.brenlowBaseUrl + ruskellBaseUrl;

export interface AutoCompleteAnswer {
  status?: string;
  hits?: AddressHit[];
}

const buildAddressAutoCompleteRequest = (address: string, type: AddressType) => ({
  params: { address_type: type, address_or_glid: address, size: SUGGESTIONS_WANTED },
});

/** A service that reports an error of its own has no suggestions, and neither has one that fails. */
export async function fetchAddressSuggestions(
  address: string,
  type: AddressType = AddressType.SERVICE_ADDRESS,
): Promise<ServiceResult<AddressHit[]>> {
  const [error, answer] = await until(
    network.sendRequest<AutoCompleteAnswer | undefined>(baseUrlRuskellService(), `/${autoComplete}`, {
      requestMethod: RequestMethod.POST,
      bodyParams: buildAddressAutoCompleteRequest(address, type),
      isChange: false,
    }),
  );
  if (error) return [error, undefined];
  const { status, hits } = answer.payload ?? {};
  if (status === "ERROR" || !Array.isArray(hits)) return [undefined, []];
  // The service lists its own remarks, such as "[3 more units]", among the addresses.
  return [undefined, hits.filter((hit) => hit && !String(hit.address).startsWith("["))];
}
