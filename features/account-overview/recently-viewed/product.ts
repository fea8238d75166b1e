import { prodUrl } from "@quarvel/core/config";

export const RecentlyViewedStatus = { BROADBAND: "Broadband", CART: "Cart", DEVICE: "Device" } as const;
export type RecentlyViewedStatus = (typeof RecentlyViewedStatus)[keyof typeof RecentlyViewedStatus];

export interface RecentlyViewedData {
  /** The card's place on its page. */
  templateIndex?: string;
  card_eyebrow?: { text?: string };
  card_title?: { text?: string; style_meta?: { font_style?: string } };
  card_subtitle?: string;
  device_details?: { img_url?: string; name?: string; web_link?: string; sku?: string; nativeUrl?: string };
  status?: RecentlyViewedStatus;
  /** In the reporting vendor's products syntax. */
  adb_reporting?: { impressionView?: string };
  /** The page's section says what the card is, so it needs no eyebrow. */
  isSectionCard?: boolean;
}

export interface ProductInfo {
  title: string;
  imgUrl?: string;
  deviceName: string;
  webPageUrl: string;
  status?: RecentlyViewedStatus;
  sku?: string;
  nativeUrl?: string;
}

const SLOWEST_FIBER_MBPS = 300;

/** Nothing for an item that has no name or leads nowhere. */
export function getInfo({
  card_eyebrow,
  device_details,
  status,
}: RecentlyViewedData): ProductInfo | undefined {
  const { name, web_link, img_url, sku, nativeUrl } = device_details ?? {};
  if (!name || !web_link) return undefined;
  return {
    title: card_eyebrow?.text?.toUpperCase() ?? "",
    imgUrl: img_url ? pictureAddress(img_url) : undefined,
    // Storage and colour follow the hyphen.
    deviceName: name.split("-")[0] ?? name,
    webPageUrl: withScheme(web_link),
    status,
    sku,
    nativeUrl,
  };
}

const withScheme = (link: string) => (link.startsWith("//") ? `https:${link}` : link);

const pictureAddress = (link: string) => (/^(https?:|\/\/)/.test(link) ? withScheme(link) : prodUrl + link);

export function isFiberProduct({ status, deviceName }: Pick<ProductInfo, "status" | "deviceName">): boolean {
  if (status === RecentlyViewedStatus.BROADBAND) return deviceName.toLowerCase().includes("fiber");
  if (status !== RecentlyViewedStatus.CART) return false;
  // In the cart a plan goes by its speed: "Internet 500".
  return Number.parseInt(deviceName.trim().split(" ").at(-1) ?? "", 10) >= SLOWEST_FIBER_MBPS;
}
