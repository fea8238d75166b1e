/**
 * Names popups, pages and placements as strings.
 */
export const PopupName = {
  HOME: "home-popup",
  ACCOUNT: "account-popup",
  SERVICES: "services-popup",
  DEVICES: "devices-popup",
  SHOP: "shop-popup",
} as const;
export type PopupName = (typeof PopupName)[keyof typeof PopupName];

/**
 * Not parallel to the popups: the activity page has no popup here, so one can't be derived from
 * the other by key.
 */
export const PageName = {
  HOME_PAGE: "HomePage",
  SERVICES_PAGE: "ServicesPage",
  DEVICES_PAGE: "DevicesPage",
  ACCOUNT_PAGE: "AccountPage",
  SHOP_PAGE: "ShopPage",
  ACTIVITY_PAGE: "ActivityPage",
} as const;
export type PageName = (typeof PageName)[keyof typeof PageName];

export const Placement = {
  TOP: "top",
  BOTTOM: "bottom",
  LEFT: "left",
  RIGHT: "right",
  CENTER: "center",
} as const;
export type Placement = (typeof Placement)[keyof typeof Placement];
