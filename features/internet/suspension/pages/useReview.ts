/*
 * Fetches whether the account may be suspended on the wished dates and prepares what the review
 * pages need. The same `fromToday` shift applies to the question and to the request, so what is
 * shown matches what was asked. The answer is renewed when the customer returns, a refusal leaves
 * for the call-us page, and a submission is noted in the store before the confirmation page opens.
 */
import { getAppSelector, useAfterReturn, useAppSelector } from "@quarvel/core/store";
import { SuspensionStackScreens as Screens } from "@quarvel/features/internet/names";
import { useOwnPage } from "@quarvel/frame/navigation/own-page";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { reportClick, useFetchAll, usePageLoad } from "@quarvel/frame/pages/plain-page";
import { useEffect } from "react";
import { fromToday } from "../dates";
import { orderSuspension, selectLimits, selectReasonCodeList } from "../state";
import type { SuspensionRequest } from "../suspension";
import { fetchSuspensionEligibility } from "../suspensionService";

export type ReviewPageProps = ScreenProps<"SelfServiceSuspensionNativeSubmitPage">;

/**
 * Turns the error of the result pair into a rejection, the form in which `useFetchAll` can notice
 * it.
 */
async function getSuspensionEligibility(request: SuspensionRequest) {
  const [error, eligibility] = await fetchSuspensionEligibility(request);
  if (error) throw error;
  return eligibility;
}

/** Asks whether the account may be suspended. A refusal ends the flow on the call-us page. */
export function useReview({ route: { params }, navigation }: ReviewPageProps) {
  const { goOn } = useOwnPage();
  const limits = useAppSelector(selectLimits);
  const { data, renew, ...fetching } = useFetchAll(
    [() => getSuspensionEligibility(fromToday(params, limits))],
    [params],
  );
  useAfterReturn(renew);
  // Anything but a literal `true` counts as a refusal, a missing field included. While there is no
  // data yet, nothing is refused.
  const isRefused = !!data && data[0].suspendRestoreEligibility !== true;
  const eligibility = isRefused ? undefined : data?.[0];
  const request = { ...fromToday(params, limits), fee: eligibility?.suspensionFee };
  usePageLoad(eligibility?.analytics?.pageLoad);

  useEffect(() => {
    if (isRefused)
      navigation.replace(Screens.CALL_US_ERROR_PAGE, { ...getAppSelector(selectReasonCodeList)?.refused });
  }, [isRefused, navigation]);

  // The order must be noted before the reset, because `sendSubmitSuspension` sends nothing for an
  // account whose state isn't "ordered".
  const submit = () =>
    goOn(() => {
      reportClick(eligibility?.analytics?.submitLinkClickAnalytics);
      orderSuspension(request.accountNumber);
      // No way back leads to the steps of a suspension that was sent.
      navigation.reset({
        routes: [{ name: Screens.SELF_SERVICE_SUSPENSION_NATIVE_CONFIRMATION_PAGE, params: request }],
      });
    });

  // A refusal counts as loading, so no content flashes up before the page is replaced.
  return {
    fetching: { ...fetching, data: eligibility, isLoading: fetching.isLoading || isRefused },
    request,
    submit,
  };
}
