/*
 * Sets up the shared plan page for the full-screen look, with scroll handling from useHeaderGround
 * and a page load override for BYOD.
 */
import { purchaseStep } from "@quarvel/features/buying/pieces";
import { fullScreenSkeletonId } from "../names";
import { PlanPage, type PlanPageParams } from "../PlanPage";
import { useHeaderGround } from "./useHeaderGround";

/**
 * Kept outside the component so that each render passes the same object; only an isByod of exactly
 * true selects it.
 */
const BYOD_PAGE_LOAD = { optionalData: { productType: "Postpaid BYOD" } };

/** The plan step of the newer look. */
export const WirelessPlanPageFS = purchaseStep(({ params }: PlanPageParams) => (
  <PlanPage
    params={params}
    sectionListProps={useHeaderGround()}
    skeletonId={fullScreenSkeletonId}
    pageLoadOverride={params?.isByod === true ? BYOD_PAGE_LOAD : undefined}
  />
));
