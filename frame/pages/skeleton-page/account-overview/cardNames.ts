/** The account overview's templates; the performance monitor hears of them when they are seen. */
export const CardNames = {
  CardPromoTemplate: "CardPromoTemplate",
  CardWithImageTemplate: "CardWithImageTemplate",
  CaseManagementTemplate: "CaseManagementTemplate",
  DeviceUpgradeTemplate: "DeviceUpgradeTemplate",
} as const;

export const WELCOME_CENTER_CARD_NAME = "welcomeCenterCard";
export const IMAGE_RIGHT_CARD_TEMPLATE_KEY = "IMAGE_RIGHT_CARD_TEMPLATE";
export const SLIM_ORDER_CARD = "SLIM_ORDER_CARD";
export const SLIM_RECENTLY_VIEWED_CARD = "SLIM_RECENTLY_VIEWED_CARD";
