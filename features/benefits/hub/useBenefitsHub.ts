/*
 * Turns route params or the signed-in membership into a hub query, and its progress into a
 * HubState.
 */
import { useMembership } from "@quarvel/features/benefits/membership";
import { skipToken } from "@reduxjs/toolkit/query";
import type { MembershipParams } from "./names";
import { useGetBenefitsHubQuery } from "./state";

export type HubState = "loading" | "failed" | "noMember";

/** A membership's content; `state` says why there is none. */
export function useBenefitsHub(params?: MembershipParams) {
  const membership = useMembership();
  // Accounts from the params win over the customer's own. An empty list still counts as a
  // membership and is asked for.
  const associatedBans = params?.associatedBans ?? membership?.associatedBans;
  // With skipToken no request starts. currentData is empty while other arguments load, so one
  // membership's hub never stands in for another's.
  const { currentData, isError, isFetching, refetch } = useGetBenefitsHubQuery(
    associatedBans ? { fanId: params?.fanId ?? "", associatedBans } : skipToken,
  );
  // A retry after a failure reads as "loading" again.
  const waiting: HubState = isError && !isFetching ? "failed" : "loading";
  return { hub: currentData, state: associatedBans ? waiting : ("noMember" as const), refetch };
}
