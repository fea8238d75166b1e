/*
 * Types for the data behind the shop lander's cards: a text with a changing word, promo offers,
 * category tiles and a store button. Most of the fields are optional, so whoever draws a card must
 * cope with their absence. Nothing here exists at run time.
 */
import type { Impression, ImpressionClick, LinkClick } from "@quarvel/core/analytics";
import type { ShopLink } from "@quarvel/features/shop/pieces";

export interface FindThePhoneData {
  /** Holds "[[xyz]]" where the changing word goes. */
  text?: string;
  inventoryHeroes?: string[];
  isAuthenticated?: boolean;
}

export type PromoItem = {
  title: string;
  subTitle?: string;
  imageUrl?: string;
  linkDestinationUrl: string;
  nativeFlowId?: string;
  legalLinkText?: string;
  legalHtml?: string;
  cardImpressionAnalytics?: { impressionEvent?: { data: Impression }; linkClickImpression?: ImpressionClick };
};

export interface WaysToSaveData {
  title?: string;
  promoCards?: PromoItem[];
}

export interface CategoryTile {
  id: string;
  /** The same in all languages. */
  name?: string;
  title?: string;
  imageUrl?: string;
  link?: ShopLink;
}

export interface FindStoreButtonData {
  title: string;
  clickAnalytics?: LinkClick;
}
