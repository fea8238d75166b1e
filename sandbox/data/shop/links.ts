import type { GuestCall } from "../../frame/routes";
import { linkClick } from "../services/reports";

/** A whole address: only such are routed to the app's own screens. */
export const toSite = ({ site }: GuestCall, name: string, path: string) => ({
  url: site + path,
  linkClick: linkClick(name, site + path),
});

export const toScreen = (name: string, screenName: string, path: string) => ({
  screenName,
  linkClick: linkClick(name, `/myquarvelapp/virtual/shop/${path}`),
});

export const toStores = toScreen("Find a store", "ShopMakeoverFindStore", "find-store");
export const toInternet = toScreen("Internet", "ShopMakeoverInternet", "internet");
