import {
  getFriendlyName,
  getPageUrl,
  type OptionalData,
  type PageModel,
  PageName,
} from "@quarvel/core/analytics";

const FIXED_DATA = {
  "page.category.pageGroup": "WIRELESS B2C STORE",
  "page.pageInfo.lineOfBusiness": "Wireless",
  "page.pageInfo.flowCode": "CASPERY",
  "page.category.pageFunction": "Service",
  "page.category.pageOwnership": "Consumer",
};

/** What events say of the page that an overview card stands on; of the home page, where no known one is named. */
export function accountOverviewModel({
  pageName = PageName.HOME_PAGE,
}: {
  pageName?: string;
} = {}): PageModel {
  return {
    "page.pageInfo.friendlyPageName": getFriendlyName(pageName) || getFriendlyName(PageName.HOME_PAGE),
    "page.location.url": getPageUrl(pageName) || getPageUrl(PageName.HOME_PAGE),
    optionalData: { ...FIXED_DATA },
  };
}

/** Writes the page's model into the action itself; the page has the last word. */
export function getActionData<Action extends { optionalData?: OptionalData }>(
  action: Action,
  pageName?: string,
): Action & PageModel {
  const page = accountOverviewModel({ pageName });
  return Object.assign(action, page, { optionalData: { ...action.optionalData, ...page.optionalData } });
}
