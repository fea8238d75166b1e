import type { ImpressionClick } from "@quarvel/core/analytics";
import { createIdsMap, getGeneratedTestID } from "@quarvel/core/utils/pure";
import type { PromoType } from "@quarvel/ui/library/promo";

/** What an offer says once it is opened. */
export interface PromotionDetails {
  title?: string;
  /** An address or a path of the site. */
  imageUrl?: string;
  /** HTML. */
  content?: string;
  legalText?: string;
  /** The link at the end of the legal text, and where its long form is asked for. */
  seeMoreDetailsLabel?: string;
  legalPath?: string;
}

/** One offer of a product page. It opens its details, else the page that it names. */
export interface Promotion {
  promoOfferId?: string | number;
  promoType?: PromoType;
  /** The offer in a few words. */
  eyebrow?: string;
  description?: string;
  /** A path on the production site. Without one each kind of offer has its own. */
  icon?: string;
  shouldDisplayIcon?: boolean;
  details?: PromotionDetails;
  handoffURL?: string;
  /** The address is one of the app's own screens. */
  useNativeURI?: boolean;
  analytics?: { impressionClick?: ImpressionClick };
}

/** Shares of the width. */
export const SINGLE_PROMO_CARD_WIDTH = 0.91;
export const MULTI_PROMO_CARD_WIDTH = 0.8;
export const MIN_PROMO_CARD_HEIGHT = 80;

export const promoDetailsModalScrollViewTestId = getGeneratedTestID("promo", "detailsModal", "scrollView");
export const promoHeaderImageContainerTestId = getGeneratedTestID("promo", "headerImage", "container");
export const promoHeaderImageFallbackContainerTestId = getGeneratedTestID(
  "promo",
  "headerImageFallback",
  "container",
);
export const promoTitleContainerTestId = getGeneratedTestID("promo", "title", "container");
export const promoCarouselTestIds = createIdsMap(["PromotionCard", "PromoCarouselItem"], "PromoCarousel");
