import { API_EXPERIENCE, QUERY_API_ROUTES } from "@quarvel/core/config/routes";
import { ask } from "@quarvel/core/network";
import type { FiberOfferParams } from "@quarvel/features/fiber/names";
import { buildAddressToBE, type ServiceAddress } from "@quarvel/features/shop/address";

/** What there is at an address. */
export interface FiberOfferAnswer {
  /** Set where fiber is sold. */
  addressId?: string;
  /** Where it is not, what can be had in its place. */
  instead?: { title: string; text?: string; button?: { label: string; url: string } };
}

export const findFiberOffer = (address: ServiceAddress) =>
  ask<FiberOfferAnswer>(API_EXPERIENCE + QUERY_API_ROUTES.FIBER.offer, {
    queryParams: buildAddressToBE(address),
  });

interface FiberLink {
  addressId: string;
  planId: string;
  originalUrl: string;
}

/** What a link wishes for. Its texts are still written as in its address. */
export const readLink = ({ addressId, planId, originalUrl }: FiberOfferParams = {}): FiberLink => ({
  addressId: decoded(addressId),
  planId: decoded(planId),
  originalUrl: typeof originalUrl === "string" ? originalUrl : "",
});

function decoded(value: unknown): string {
  if (typeof value !== "string") return "";
  try {
    return decodeURIComponent(value);
  } catch {
    return "";
  }
}
