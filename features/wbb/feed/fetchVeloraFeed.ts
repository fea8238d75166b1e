import { QUERY_API_ROUTES } from "@quarvel/core/config/routes";
import { type QueryArgs, RequestMethod } from "@quarvel/core/network";
import type { FetchBaseQueryError } from "@reduxjs/toolkit/query";
import type { WbbFeed, WbbFeedRequest } from "./wbbFeed";

type Result<Data> = { data: Data; error?: undefined } | { error: FetchBaseQueryError; data?: undefined };
type Ask = (request: QueryArgs) => PromiseLike<{ data?: unknown; error?: FetchBaseQueryError }>;

const { feedAndEligibility, wbbOffer } = QUERY_API_ROUTES.WBB;

/** Whether Velora is sold at an address, and then what. One that the customer typed is asked for its offer at once. */
export async function fetchVeloraFeed(ask: Ask, request: WbbFeedRequest): Promise<Result<WbbFeed>> {
  const { address, flowType } = request;
  if (address && flowType) return withOffer(ask, { addressInfo: address, flowType });

  const params = { addressId: address?.addressId };
  const eligibility = await ask({ url: feedAndEligibility, method: RequestMethod.GET, params });
  if (eligibility.error) return { error: eligibility.error };
  const answer = (eligibility.data ?? {}) as WbbFeed;
  if (answer.urlRedirect || !isQualified(answer)) return { data: answer };
  return withOffer(ask, answer);
}

/** What the offer leaves out, such as its address, is as it was asked for. */
async function withOffer(ask: Ask, below: WbbFeed): Promise<Result<WbbFeed>> {
  const body = { receivedAddressInfo: below.addressInfo, flowType: below.flowType };
  const offer = {
    url: wbbOffer,
    method: RequestMethod.POST,
    body,
    needsPayload: true,
    retryCount: 1 as const,
  };
  const { data, error } = await ask(offer);
  if (data) return { data: laidOver(below, data as WbbFeed) };
  return { error: error ?? NO_OFFER };
}

/** Of the address, too, an offer may say only what is new: the order still needs its id. */
const laidOver = (below: WbbFeed, offer: WbbFeed): WbbFeed => ({
  ...below,
  ...offer,
  addressInfo: { ...below.addressInfo, ...offer.addressInfo },
});

const NO_OFFER: FetchBaseQueryError = { status: "CUSTOM_ERROR", error: "The offer came empty" };

export const isQualified = ({ addressInfo }: WbbFeed) =>
  addressInfo?.serviceQualification?.isAddressWbbQualified === true;
