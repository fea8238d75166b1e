export { getInfo, isFiberProduct, type RecentlyViewedData, RecentlyViewedStatus } from "./product";
export { RecentlyViewed } from "./RecentlyViewed";
