/*
 * Fills the shared price bar for the classic plan page: data and analytics pass through unchanged,
 * while the add-ons screen and the test ids are fixed here.
 */
import { AddOnPageStackScreenName } from "@quarvel/features/buying/names";
import { wirelessPlanConfTestIds } from "../names";
import { PlanPriceBar } from "../PlanPriceBar";
import type { PlanPriceCardProps } from "../plans";

export const WirelessPlanPriceCard = ({ data, analytics }: PlanPriceCardProps) => (
  <PlanPriceBar
    data={data}
    analytics={analytics}
    addOnsScreen={AddOnPageStackScreenName.ADD_ON_PAGE}
    testIds={wirelessPlanConfTestIds}
  />
);
