import { checker, listOf, number, oneOf, record } from "@quarvel/core/checks";
import { logger } from "@quarvel/core/logger";
import { isEmpty } from "@quarvel/core/utils/pure";
import type { Accessory } from "@quarvel/features/buying/choice";
import {
  type AccessoriesCardData,
  type AccessoriesDiscount,
  type AccessoriesLabels,
  DiscountType,
  type EmployerProfile,
  withPricesRead,
} from "./accessory";

/** The accessories that the shop has for a phone, before some of them are picked to be offered. */
export interface AccessoriesResponse {
  /** By category, in the shop's order: of each, the first is offered. */
  accessories: Partial<Record<string, Accessory[]>>;
  /** The card's texts, those of its rows and buttons among them or in a record of their own. */
  labels: Omit<AccessoriesCardData, "accessories" | "discounts" | "fanProfileDetails"> & AccessoriesLabels;
  discounts: AccessoriesDiscount[];
  /** What an employer has agreed on for its people. */
  fanProfileDetails?: EmployerProfile;
}

const BEST_SELLERS = "Next-bestselling-SKU";

/** The first of each category. The best sellers fill what is then left, and end the list. */
export function filterAccessories(byCategory: AccessoriesResponse["accessories"], most = 4): Accessory[] {
  const offered: Accessory[] = [];
  for (const [category, accessories = []] of Object.entries(byCategory)) {
    const room = most - offered.length;
    if (room <= 0) break;
    if (category === BEST_SELLERS) return [...offered, ...accessories.slice(0, room)];
    offered.push(...accessories.slice(0, 1));
  }
  return offered;
}

const checks = {
  labels: checker("AccessoriesLabelsPayload", record({ labels: record({}) })),
  discounts: checker(
    "AccessoriesDiscountsPayload",
    record({
      discounts: listOf(
        record({ discountPercentage: number, discountType: oneOf(...Object.values(DiscountType)) }),
      ),
    }),
  ),
  accessories: checker("AccessoriesPayload", record({ accessories: record({}) })),
};

/** Tells for each part of the answer whether it can be used. */
export function validateAccessoriesListResponse(response: unknown): Record<keyof typeof checks, boolean> {
  const isFine = (part: keyof typeof checks) => {
    try {
      checks[part](response);
      return true;
    } catch (error) {
      logger.info(`accessories validation error - ${part}: `, error);
      return false;
    }
  };
  return { labels: isFine("labels"), discounts: isFine("discounts"), accessories: isFine("accessories") };
}

/** Prices are an employer's, and nothing says what it has agreed on. */
export function isNonValidIRUAccount(
  discounts: AccessoriesDiscount[],
  accessories: Accessory[],
  fanProfileDetails: object | undefined,
): boolean {
  const isUnknown =
    accessories.some(({ fanDiscountAmount }) => !!fanDiscountAmount) &&
    isEmpty(fanProfileDetails) &&
    !discounts.some(({ discountType }) => discountType === DiscountType.IRU_DISCOUNT);
  if (isUnknown)
    logger.debug("Accessories are not displayed since the user is an IRU user with no IRU details");
  return isUnknown;
}

/** What a page can offer; nothing where the answer does not hold together. */
export function accessoriesOffer(response: AccessoriesResponse | undefined): AccessoriesCardData | undefined {
  if (!response) return undefined;
  const isFine = validateAccessoriesListResponse(response);
  if (!isFine.accessories || !isFine.labels) return undefined;
  const discounts = isFine.discounts ? response.discounts : [];
  const accessories = withPricesRead(filterAccessories(response.accessories));
  if (accessories.length === 0 || isNonValidIRUAccount(discounts, accessories, response.fanProfileDetails))
    return undefined;
  const { labels, fanProfileDetails } = response;
  return { ...labels, labels: labels.labels ?? labels, accessories, discounts, fanProfileDetails };
}
