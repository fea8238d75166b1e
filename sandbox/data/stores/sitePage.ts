import { escapeHtml } from "../../frame/page";
import type { GuestCall } from "../../frame/routes";
import { TOWNS } from "../places";
import { storesAround } from "./stores";

const MOST = 5;

/** The site's page of stores lists those of the customer's town, or of the first one that it knows. */
export function storesOn(call: GuestCall, path: string): string {
  if (path !== "/stores") return "";
  const zips = call.customer?.accounts.map(({ internet }) => internet?.address.zip) ?? [];
  const town = TOWNS.find(({ zip }) => zips.includes(zip)) ?? TOWNS[0];
  return storesAround(town, call)
    .slice(0, MOST)
    .map(({ storeName, storeLocation, currentStoreStatus }) => {
      const { street, city } = storeLocation?.physicalAddress ?? {};
      const { currentStoreStatusLabel: word, currentStoreStatusText: when } = currentStoreStatus ?? {};
      return `<p><b>${escapeHtml(storeName)}</b><br>${escapeHtml(`${street}, ${city} · ${word}, ${when}`)}</p>`;
    })
    .join("\n");
}
