import { parseWebAddress } from "@quarvel/core/utils/urls";
import { DEEP_LINK_PPO, DEEP_LINK_PPO_AAL } from "@quarvel/features/buying/names";
import type { LinkDescriptor } from "@quarvel/frame/navigation/links";

/** What lets a customer buy a phone before others can. Every product page takes these two. */
export interface EarlyOrder {
  /** "ppo" for an upgrade, "ppoaal" for a new line. */
  deepLinkAction?: string;
  /** Told to the site when it goes on with the purchase. */
  deepLinkPpoParam?: string;
}

const EARLY_ORDERS: (string | null)[] = [DEEP_LINK_PPO, DEEP_LINK_PPO_AAL];

/** On its way through the app a link loses its query or gets another action: the address it came with counts. */
export function earlyOrderOf({ originalUrl }: Pick<LinkDescriptor, "originalUrl">): EarlyOrder {
  const query = new URLSearchParams(parseWebAddress(originalUrl)?.search);
  const action = query.getAll("action").find((each) => EARLY_ORDERS.includes(each.toLowerCase()));
  const ppo = query.get("ppo");
  return { ...(action && { deepLinkAction: action.toLowerCase() }), ...(ppo && { deepLinkPpoParam: ppo }) };
}
