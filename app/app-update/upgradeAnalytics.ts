/*
 * Builds the analytics records for the update screens: one for a visit and one for each kind of
 * press. Each press record contains a visit record as well, made by the same upgradeApp that the
 * screen calls on its own.
 */
import {
  type ButtonAnalytics,
  FriendlyName,
  LinkPosition,
  type PageModel,
  PageName,
  PageUrl,
} from "@quarvel/core/analytics";
import { prodUrl } from "@quarvel/core/config";
import { appStoreUrl, helpUrl, siteName } from "./settings";

/**
 * Typed as plain strings so that includes accepts whatever name comes in.
 */
const UPDATE_PAGES: string[] = [PageName.FORCE_UPGRADE_PAGE, PageName.SOFT_UPGRADE_PAGE];

/** The visit of an update page; an unknown one counts as the forced update, without an address. */
export function upgradeApp({ pageName = "" }: { pageName?: string } = {}): PageModel {
  // Without a name this is false, so the friendly name is that of the forced update while the
  // address stays empty.
  const isSoft = pageName === PageName.SOFT_UPGRADE_PAGE;
  return {
    "page.pageInfo.friendlyPageName":
      FriendlyName[isSoft ? PageName.SOFT_UPGRADE_PAGE : PageName.FORCE_UPGRADE_PAGE] ?? "",
    "page.location.url": (UPDATE_PAGES.includes(pageName) && PageUrl[pageName as keyof typeof PageUrl]) || "",
    optionalData: {
      "page.category.pageFunction": "Service",
      "page.category.pageGroup": "OTHER",
      "page.pageInfo.lineOfBusiness": "General",
      "page.pageInfo.flowCode": "CASPERY",
    },
  };
}

const click = (linkName: string, linkDestinationUrl: string): ButtonAnalytics => ({
  linkClick: { linkPosition: LinkPosition.BODY, linkName },
  optionalData: { linkDestinationUrl },
  pageName: PageName.FORCE_UPGRADE_PAGE,
  pageOriginUrl: PageUrl[PageName.FORCE_UPGRADE_PAGE as keyof typeof PageUrl],
  pageVisit: upgradeApp({ pageName: PageName.FORCE_UPGRADE_PAGE }),
});

/**
 * The link names are fixed in English here and don't follow the translated labels on the buttons.
 */
export const updateNow = () => click("Update now", appStoreUrl);
export const goToQUARVEL = () => click(`Go to ${siteName}`, prodUrl);
export const goToSupport = () => click("Having trouble updating?", helpUrl);
