/*
 * Opens the plan step by turning its route parameters into the starting context of a skeleton
 * page. Values from links are first brought to real booleans and numbers, then joined with the
 * extras chosen for the line and with empty plan fields. The page's remaining props pass through
 * untouched, and its way back leads to the main buying page.
 */
import type { PageLoad } from "@quarvel/core/analytics";
import { getAppSelector } from "@quarvel/core/store";
import { useConst } from "@quarvel/core/utils/hooks";
import { extrasChosenFor, selectedDeviceIconSourceSelector } from "@quarvel/features/buying/choice";
import { MAIN_PAGE, type PlanStepParams } from "@quarvel/features/buying/names";
import { PurchasePage } from "@quarvel/features/buying/pieces";
import { useLeaveWithLine } from "@quarvel/features/buying/to-cart";
import { isNewToWireless } from "@quarvel/features/support/state";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { SkeletonPage, type SkeletonPageProps } from "@quarvel/frame/pages/skeleton-page/page";

export interface PlanPageParams {
  params: PlanStepParams | undefined;
}

/**
 * The skeleton id and list props are what one look of the page sets differently from another.
 */
interface PlanPageProps extends PlanPageParams, Pick<SkeletonPageProps, "skeletonId" | "sectionListProps"> {
  pageLoadOverride?: PageLoad;
}

/** Links bring texts, and leave out what the app knows by itself. */
const settled = (params: PlanStepParams = {}) => ({
  ...params,
  // Of the phone that was chosen last. Nobody has pictures of one's own.
  deviceIcon: isTrue(params.isByod) ? "" : getAppSelector(selectedDeviceIconSourceSelector),
  monthlyPrice: Number(params.monthlyPrice) || 0,
  todayPrice: Number(params.todayPrice) || 0,
  isByod: isTrue(params.isByod),
  isNonWirelessUser: isNewToWireless(params.isNonWirelessUser),
});

/**
 * Accepts both the boolean true and the text "true"; undefined, 1 and "TRUE" all count as false.
 */
const isTrue = (given: unknown) => String(given) === "true";

/** Each opening begins without a plan, whatever was chosen before. Strivo stays. */
export function PlanPage({ params, ...page }: PlanPageProps) {
  useLeaveWithLine(params?.losgID);
  // The parameters are spread first, so the fields below win over any of the same name. A
  // monthlyPrice of "35.00" arrives as 35, and one that is missing or unreadable as 0.
  const contextParams = useConst(() => ({
    ...settled(params),
    selectedStrivo: extrasChosenFor(params?.losgID).selectedStrivo,
    selectedPlan: {},
    planGroupData: {},
    sfsUrls: {},
    nutritionLabelLoaded: true,
  }));
  return (
    <PurchasePage>
      <SkeletonPage
        {...page}
        shouldUseGetCardsV2
        forceRefresh
        contextParams={contextParams}
        redirectToMainPage={() => rootNavigation.navigate(MAIN_PAGE)}
      />
    </PurchasePage>
  );
}
