import type { FormResponse, PageLoad } from "@quarvel/core/analytics";
import type { AddressBarData } from "@quarvel/features/shop/address";
import type { ShopLink } from "@quarvel/features/shop/pieces";
import type { DeviceLaunchStatusTypesWithItemInCartStatus } from "./wireless/deviceLaunch";

/** The plain pages, by their names. */
export interface SlimFeed {
  pages: Record<string, { cardNames: string[]; pageLoad?: PageLoad } | undefined>;
}

export interface ShopButton extends ShopLink {
  title: string;
}

export interface ShopTile extends ShopButton {
  subTitle?: string;
  image?: string;
  /** One of `MyQuarvelIcons`. */
  icon?: string;
}

export interface LandingCardData {
  title: string;
  headingText: string;
  image?: string;
  /** Where the server names no way, the card knows where its buttons lead. */
  wirelessButton?: Partial<ShopButton>;
  internetButton?: Partial<ShopButton>;
  findStoreButton?: Partial<ShopButton>;
}

export interface CombinedCardData {
  phone?: ShopTile;
  squares?: ShopTile[];
  plans?: ShopTile;
}

export interface DeviceLaunchData {
  status: DeviceLaunchStatusTypesWithItemInCartStatus;
  eyebrow: string;
  title: string;
  subTitle: string;
  image?: string;
  buttons?: { buy?: ShopButton; learnMore?: ShopButton; goToCart?: string };
  legalContainerUrl?: string;
}

export type ShopPromoItem = {
  image?: string;
  eyebrowHeader?: string;
  title: string;
  subTitle?: string;
  legalLinkText?: string;
  legalHtml?: string;
  link?: ShopLink;
};

export interface ActionButton {
  title: string;
  /** A value of `ButtonLogicLinkType`; the server may send others. */
  type: string;
  value?: string | null;
}

export interface InternetTopData {
  title?: string;
  subTitle?: string;
  image?: string;
  /** Dollars a month. */
  price?: number;
  /** Opens the availability check. */
  checkAvailabilityLabel?: string;
  button?: ActionButton;
  legalContainerUrl?: string;
}

export interface InternetBenefitsData {
  title: string;
  benefits?: { iconId: string; title: string; text: string }[];
}

/** Its action stands in a button of its own, or in the card itself. */
export interface InternetActionCard extends Partial<Omit<ActionButton, "title">> {
  title: string;
  text?: string;
  button?: Partial<ActionButton>;
}

export interface InternetContentData {
  addressBar?: AddressBarData;
  shopInternetLottieCardData?: InternetTopData;
  shopInternetHoverCard?: InternetBenefitsData;
  shopInternetActionCardsData?: InternetActionCard[];
  shopInternetAnalyticsData?: { submitEventData?: FormResponse };
}
