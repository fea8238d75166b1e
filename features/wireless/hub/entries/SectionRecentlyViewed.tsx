/*
 * Draws a recently viewed item through `RecentlyViewed`, or nothing when its title is missing or
 * empty.
 */
import { RecentlyViewed } from "@quarvel/features/account-overview/recently-viewed";
import { type RecentlyViewedItem, recentlyViewedProps } from "./recentlyViewedProps";

export default function SectionRecentlyViewed(item: RecentlyViewedItem) {
  return item.title ? <RecentlyViewed {...recentlyViewedProps(item)} /> : null;
}
