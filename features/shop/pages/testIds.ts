/*
 * Builds the test IDs that the shop cards put on their views, so that tests and components share
 * one spelling. Fixed IDs come from maps, while IDs that depend on an item or its position come
 * from small functions.
 */
import { createIdsMap, getGeneratedTestID } from "@quarvel/core/utils/pure";

const CAROUSEL = "ShopPromoCarousel";

export const shopMakeoverTestIds = createIdsMap(
  [
    "ShopDefaultEmptyCard",
    "ShopMakeoverLandingPage",
    "ShopMakeoverLandingPageWireLessButton",
    "ShopMakeoverLandingPageFindStoreButton",
    "ShopMakeoverLandingPageInternetButton",
    "ShopWirelessActionButtonPlaceholderCard",
    "ShopWirelessActionButtonCard",
    "FindStoreButton",
    "ShopMakeoverBackGroundLottie",
  ],
  CAROUSEL,
);

export const shopPromoCarouselIds = createIdsMap(
  [
    "carouselItem",
    "shopItemCarousel",
    "carouselItemImage",
    "carouselIndicator",
    "carouselLegalModalHeader",
    "carouselLegalModalLegal",
    "eyebrowHeader",
    "legalLinkTitleText",
    "legalLinkTitleWrapper",
  ],
  CAROUSEL,
);

/**
 * The index keeps the pictures of one carousel apart: the third ends in `_image_2`.
 */
export const getCarouselItemImageTestID = (index: number) =>
  `${shopPromoCarouselIds.carouselItemImage}_image_${index}`;
export const getCarouselItemTextTestID = (index = 0) =>
  getGeneratedTestID("itemText", CAROUSEL, String(index));

export const shopCardsTestIds = {
  internetHoverCardByIcon: (iconId: string) => getGeneratedTestID(iconId, "ShopInternetHoverCard"),
};

/**
 * Takes the part first and the item later, so one line below defines a whole family of IDs. For
 * part "icon", item "Plans" gives "Plans_icon", and a call without an item gives "icon_icon".
 */
const ofWirelessCard =
  (part: string, usualItem: string) =>
  (item = usualItem) =>
    getGeneratedTestID(`${item}_${part}`, "WirelessCard", "ShopMakeOverWirelessCombinedPage");

/**
 * The part of `title` is "name", so the title of "Phones" carries "Phones_name", not
 * "Phones_title".
 */
export const wirelessCardTestIds = {
  card: ofWirelessCard("card", "name"),
  title: ofWirelessCard("name", "name"),
  subTitle: ofWirelessCard("subTitle", "subTitle"),
  image: ofWirelessCard("image", "image"),
  icon: ofWirelessCard("icon", "icon"),
};
