/*
 * Builds the test IDs of the plan section, its details and its context message, some fixed and
 * some from a name given by the caller.
 */
import { createIdsMap, getGeneratedTestID, setTestID } from "@quarvel/core/utils/pure";

export const getPlanSectionTestIds = (name: string, kind: string) => setTestID(name, "PlanSection", kind);
/**
 * Without a name this is the ID of the title itself; other names give siblings under
 * "PlanSection".
 */
export const getPlanTitleTestID = (name = "title") => setTestID(name, "PlanSection");
export const getPlanDetailsTitleTestID = (name = "title") => setTestID(name, "MyPlanDetails");
export const getPlanHighlightsTestID = (name: string) => setTestID(name, "PlanSectionFeatures");
export const planNameTestID = setTestID("planName", "PlanSectionDetails");
export const planSectionFeaturesTestID = setTestID("planSectionFeatures", "PlanSectionFeatures");
export const monthlyCurrencyWrapperTestID = getGeneratedTestID("CurrencyWrapper", "PlanSectionDetails");

/**
 * The result is an object with one ID under each of these names.
 */
export const contextMessageIds = createIdsMap(
  ["container", "closeButton", "icon", "expandableTextContainer", "expandableTextTitle"],
  "ContextMessage",
);
