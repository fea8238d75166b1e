/*
 * Builds the test ID for a support card's footer container.
 */
import { getGeneratedTestID } from "@quarvel/core/utils/pure";

export const supportCardsTestIds = {
  footerLayoutContainer: getGeneratedTestID("footerLayoutContainer", "SupportCard", "Help"),
};
