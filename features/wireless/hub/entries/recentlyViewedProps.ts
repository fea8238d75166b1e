/*
 * Reshapes a flat item into the nested props that `RecentlyViewed` takes, filling several missing
 * strings with empty ones. For a cart, title and subtitle trade places.
 */
import type {
  RecentlyViewedData,
  RecentlyViewedStatus,
} from "@quarvel/features/account-overview/recently-viewed";

export interface RecentlyViewedItem {
  title?: string;
  subtitle?: string;
  /** The title's words that are not the item's name. */
  eyebrow?: string;
  dataStatus?: RecentlyViewedStatus;
  oldIcon?: string;
  destLink?: string;
  sku?: string;
  nativeUrl?: string;
  positionIndex?: number;
  adb_reporting?: { impressionView?: string };
}

export function recentlyViewedProps(item: RecentlyViewedItem): RecentlyViewedData {
  const { title = "", subtitle, eyebrow = "", oldIcon = "", destLink = "", nativeUrl = "", sku } = item;
  const isCart = item.dataStatus === "Cart";
  // With the title "Still looking? Lumo 12" and the eyebrow "Still looking?", the name becomes
  // "Lumo 12". Just the first occurrence is removed, and a title without the eyebrow stays whole.
  const name = isCart ? (subtitle ?? "") : title.replace(eyebrow, "").trim();
  return {
    templateIndex: String(item.positionIndex ?? 0),
    card_title: { style_meta: { font_style: "" }, text: title },
    device_details: { img_url: oldIcon, name, web_link: destLink, sku, nativeUrl },
    card_subtitle: isCart ? title : subtitle,
    status: item.dataStatus,
    adb_reporting: { impressionView: item.adb_reporting?.impressionView ?? "" },
    isSectionCard: true,
  };
}
