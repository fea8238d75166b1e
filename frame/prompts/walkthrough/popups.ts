import { NavigationTabs, ZidaruduTabScreenName } from "@quarvel/frame/navigation/screen-names";

/** Pages that have a walkthrough. */
export const PageName = {
  HOME_PAGE: "HomePage",
  SERVICES_PAGE: "ServicesPage",
  SERVICES_LANDER_PAGE: "ServicesLanderPage",
  SHOP_PAGE: "ShopPage",
  DEVICES_PAGE: "DevicesPage",
  ACCOUNT_PAGE: "AccountPage",
} as const;
export type PageName = (typeof PageName)[keyof typeof PageName];

/** The tab that shows each page. */
export const pagesMap = {
  [PageName.HOME_PAGE]: NavigationTabs.HOME,
  [PageName.SERVICES_PAGE]: NavigationTabs.SERVICES,
  [PageName.SERVICES_LANDER_PAGE]: NavigationTabs.SERVICES_LANDER,
  [PageName.SHOP_PAGE]: NavigationTabs.SHOP_MAKEOVER,
  [PageName.DEVICES_PAGE]: NavigationTabs.DEVICES,
  [PageName.ACCOUNT_PAGE]: NavigationTabs.MORE,
} as const;

/** Two pages stand under other names in the newest set of tabs. */
const NEWEST_TABS: Partial<Record<PageName, string>> = {
  [PageName.SHOP_PAGE]: ZidaruduTabScreenName.SHOP,
  [PageName.DEVICES_PAGE]: ZidaruduTabScreenName.CONTROLS,
};

export const isTabOfPage = (tab: string, page: PageName) =>
  tab === pagesMap[page] || tab === NEWEST_TABS[page];

/** Where a step is shown: its page, and its place in that page's journey from 0. */
export interface PopupAnchor {
  pageName: PageName;
  index: number;
}

/** Steps that point at the header's title. */
export const headerPopups: readonly PopupAnchor[] = [
  { pageName: PageName.SERVICES_PAGE, index: 0 },
  { pageName: PageName.SERVICES_LANDER_PAGE, index: 0 },
  { pageName: PageName.ACCOUNT_PAGE, index: 0 },
  { pageName: PageName.HOME_PAGE, index: 1 },
  { pageName: PageName.HOME_PAGE, index: 2 },
  { pageName: PageName.HOME_PAGE, index: 3 },
];

/** Steps that point at the search bar. */
export const searchBarPopups: readonly PopupAnchor[] = [
  { pageName: PageName.SHOP_PAGE, index: 0 },
  { pageName: PageName.HOME_PAGE, index: 2 },
];
