import { API_ROUTES } from "@quarvel/core/config";
import { logger } from "@quarvel/core/logger";
import { ask } from "@quarvel/core/network";

const {
  getFulfillments,
  getSimInfo: simInfoRoute,
  getPlanGroupId: planGroupRoute,
} = API_ROUTES.BRING_YOUR_DEVICE;

/** The SIM that a customer's own phone is sold with. */
export interface SimInfo {
  productId: string;
  productSku: string;
  commitmentTerm?: string;
  commitmentTermId?: string;
  contractLength?: number;
  contractType?: string;
  offerId?: string;
}

/** The two ways to a SIM, in words. */
export interface Fulfillments {
  title?: string;
  onDemand?: WayToSim;
  mail?: WayToSim;
}

export interface WayToSim {
  text?: string;
  subtext?: string;
}

export const getFulfillmentsModal = () => contentOf<Fulfillments>(getFulfillments, "fulfillment modal");
export const getSimInfo = () => contentOf<SimInfo>(simInfoRoute, "sim info");
export const getPlanGroupId = () => contentOf<{ planGroupId: string }>(planGroupRoute, "Plan Group Id");

/** Nothing when it does not come: each page can do without, or asks again. */
async function contentOf<Content extends object>(route: string, what: string): Promise<Content | undefined> {
  const [error, content] = await ask<Content>(route);
  if (error) logger.info(`Error occured while getting ${what}: `, error.message);
  return content;
}
