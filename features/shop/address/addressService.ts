import { appConfig, QUERY_API_ROUTES } from "@quarvel/core/config";
import { network, RequestMethod } from "@quarvel/core/network";
import { until } from "@quarvel/core/utils/pure";
import { withoutNulls } from "@quarvel/frame/pages/answers";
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

/** Suggestions are a help and no more: whatever fails, there are none. */
export async function fetchAddressSuggestions(
  address: string,
  type: AddressType = AddressType.SERVICE_ADDRESS,
): Promise<AddressHit[]> {
  const [, answer] = await until(
    network.sendRequest<AutoCompleteAnswer | undefined>(baseUrlRuskellService(), `/${autoComplete}`, {
      requestMethod: RequestMethod.POST,
      bodyParams: buildAddressAutoCompleteRequest(address, type),
    }),
  );
  const { status, hits } = (withoutNulls(answer?.payload) ?? {}) as AutoCompleteAnswer;
  if (status === "ERROR" || !Array.isArray(hits)) return [];
  // The service lists its own remarks, such as "[3 more units]", among the addresses.
  return hits.filter((hit) => hit && !String(hit.address).startsWith("["));
}
