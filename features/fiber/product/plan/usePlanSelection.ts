import { AnalyticsManager } from "@quarvel/core/analytics";
import { useAppDispatch, useAppSelector } from "@quarvel/core/store";
import {
  leaveForPlansOnSite,
  selectFiberUserSessionSelectedPlanId,
  selectFiberUserSessionServiceAddressId,
  setFiberUserSessionSelectedPlanId,
} from "@quarvel/features/fiber/flow";
import { useOwnPage } from "@quarvel/frame/navigation/own-page";
import { useEffect, useLayoutEffect } from "react";
import type { PlanSelectionCard } from "../records";
import { getPlanFromPlanId, getPlanIndexFromPlanId } from "./plans";

/** The plan that the whole page follows. */
export function usePlanSelection({ cardData = {}, cardAnalytics = {} }: PlanSelectionCard) {
  const { plans = [], defaultPlanId = "" } = cardData;
  const dispatch = useAppDispatch();
  const selectedPlanId = useAppSelector(selectFiberUserSessionSelectedPlanId);
  const addressId = useAppSelector(selectFiberUserSessionServiceAddressId);
  const plan = getPlanFromPlanId(selectedPlanId, plans);
  const firstPlanId = (getPlanFromPlanId(defaultPlanId, plans) ?? plans[0])?.id;

  // What was chosen at another address, or named by a link, may not be sold here.
  const isMissing = !plan;
  useLayoutEffect(() => {
    if (isMissing && firstPlanId) dispatch(setFiberUserSessionSelectedPlanId(firstPlanId));
  }, [isMissing, firstPlanId, dispatch]);
  const { goOnInFront } = useOwnPage();
  useEffect(() => {
    if (!firstPlanId) return goOnInFront(() => leaveForPlansOnSite(addressId));
  }, [firstPlanId, addressId, goOnInFront]);

  /** While the thumb is dragged the page follows; the choice is reported where it comes to rest. */
  function selectStation(station: number, isFinal: boolean) {
    const chosen = plans[station - 1];
    if (!chosen) return;
    dispatch(setFiberUserSessionSelectedPlanId(chosen.id));
    const click = cardAnalytics.linkClick?.planChangeButton;
    if (isFinal && click) AnalyticsManager.sendRNLinkClick({ ...click, linkName: chosen.linkName });
  }

  return { plan, plans, station: getPlanIndexFromPlanId(selectedPlanId, plans) + 1, selectStation };
}
