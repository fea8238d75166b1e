import {
  changePpuUrls,
  getBillCodes,
  type PpuModalLabels,
  type ServiceFactSheetAnalytics,
  type ServiceFactSheetHeaderProps,
  type ServiceFactSheetLabels,
  selectSfsAddress,
  selectSfsUrls,
  useGetSfsUrlsMutation,
} from "@quarvel/features/buying/fact-sheet";
import { useSkeletonSelector, useUpdateSkeletonState } from "@quarvel/frame/pages/skeleton-page/context";
import { useCallback, useEffect, useState } from "react";
import { type Plan, type PlanPageState, selectPlan } from "./plans";

export interface PlanFactSheetCardData {
  /** All that the page offers: their sheets are asked for at once. */
  plans?: Pick<Plan, "planDetails">[];
  labels?: ServiceFactSheetLabels & {
    /** "Fact sheet for" */
    addressLabel?: string;
    noAddressLabel?: string;
    noAddressLinkLabel?: string;
  };
  /** What a fact sheet is; a press on the address opens it. */
  explanation?: PpuModalLabels;
}

export interface PlanFactSheetCardProps {
  data?: PlanFactSheetCardData;
  analytics?: ServiceFactSheetAnalytics;
}

/** The fact sheet of the chosen plan; none before there is one. */
export function usePlanFactSheet({ data }: PlanFactSheetCardProps) {
  const share = useUpdateSkeletonState();
  const planOfferId = useSkeletonSelector(selectPlan)?.planOfferId;
  const account = useSkeletonSelector(({ ban, accountNumber }: PlanPageState) => ban ?? accountNumber);
  const url = changePpuUrls(useSkeletonSelector(selectSfsUrls), planOfferId);
  const address = useSkeletonSelector(selectSfsAddress);
  const [isExplained, setIsExplained] = useState(false);
  const [ask, { isError, isSuccess }] = useGetSfsUrlsMutation();
  const plans = data?.plans;

  const load = useCallback(async () => {
    const { data: answer } = await ask({ billCodes: getBillCodes(plans) ?? {}, ban: account as string });
    if (answer) share({ sfsUrls: answer.sfsUrls ?? {}, sfsAddress: answer.sfsAddress });
  }, [ask, share, plans, account]);
  useEffect(() => {
    void load();
  }, [load]);

  const { addressLabel, noAddressLabel, noAddressLinkLabel } = data?.labels ?? {};
  const header: ServiceFactSheetHeaderProps = {
    shouldShowAlertIcon: !address,
    sfsHeaderLabel: address ? addressLabel : noAddressLabel,
    sfsHeaderButtonLabel: address ?? noAddressLinkLabel,
    sfsHeaderButtonOnPress: () => setIsExplained(true),
  };

  return {
    header,
    explanation: {
      labels: data?.explanation,
      isVisible: isExplained,
      onClose: () => setIsExplained(false),
    },
    isShown: !!planOfferId,
    /** The back end has no sheet for this plan, or did not say. */
    isMissing: isError || (isSuccess && !url),
    url,
  };
}
