import { appConfig } from "@quarvel/core/config";
import { API_EXPERIENCE, QUERY_API_ROUTES } from "@quarvel/core/config/routes";
import { ask } from "@quarvel/core/network";
import type { ServiceResult } from "@quarvel/core/utils/pure";
import type { FiberOfferParams } from "@quarvel/features/fiber/names";
import { buildAddressToBE, type ServiceAddress } from "@quarvel/features/shop/address";
import { isOffline } from "@quarvel/platform/connection";

/** What there is at an address. */
export interface FiberOfferAnswer {
  /** Set where fiber is sold. */
  addressId?: string;
  /** Where it is not, what can be had in its place. */
  instead?: { title: string; text?: string; button?: { label: string; url: string } };
}

/**
 * Where nobody can say what there is at an address, the product page finds out by its id: its cards lead on from a place
 * without fiber.
 */
export async function findFiberOffer(address: ServiceAddress): Promise<ServiceResult<FiberOfferAnswer>> {
  const found = await ask<FiberOfferAnswer>(
    API_EXPERIENCE + QUERY_API_ROUTES.FIBER.offer,
    { queryParams: buildAddressToBE(address) },
    ({ addressId, instead }) => addressId || instead,
  );
  const [failure] = found;
  if (!failure || !address.glid || (await isOffline(appConfig.brenlowBaseUrl))) return found;
  return [undefined, { addressId: address.glid }];
}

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
