/*
 * The IDs by which tests find parts of the alerts, built from an element's name and the name of
 * its component.
 */
import { getGeneratedTestID } from "@quarvel/core/utils/pure";

export const alertCardTestIds = {
  circleIcon: getGeneratedTestID("circle_icon", "AlertCard"),
  multipleCardsIndicator: getGeneratedTestID("multiple_cards_indicator", "AlertCard"),
};
export const alertCardListTestIds = {
  list: getGeneratedTestID("alert_card_list_flat_list", "AlertCardList"),
};
export const alertCardsTestIds = { container: getGeneratedTestID("container", "AlertsCard") };
