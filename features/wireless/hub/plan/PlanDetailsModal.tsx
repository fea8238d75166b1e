/*
 * Shows the plan's details in a sheet: a subheading and the list of features. The sheet and the
 * list share one scroll ref, made here, through which the list can scroll the sheet that contains
 * it.
 */
import { HubText } from "@quarvel/features/wireless/hub-parts";
import { useRef } from "react";
import type { ScrollView } from "react-native";
import { PlanFeaturesList } from "./PlanFeaturesList";
import { PlanSheet, type SheetControl } from "./PlanSheet";
import type { PlanDetailsData, PlanFeaturesDictionary } from "./plan";
import { getPlanDetailsTitleTestID } from "./testIds";

interface PlanDetailsModalProps extends PlanDetailsData, SheetControl {
  planFeaturesDictionary?: PlanFeaturesDictionary;
}

export function PlanDetailsModal({
  header,
  subHeader,
  featureKeys = [],
  planFeaturesDictionary,
  ...sheet
}: PlanDetailsModalProps) {
  // PlanSheet receives the ref for its scroll view and PlanFeaturesList reads it on a press, so
  // both must be given the same one.
  const scrollViewRef = useRef<ScrollView>(null);
  return (
    <PlanSheet
      {...sheet}
      title={header}
      titleTestID={getPlanDetailsTitleTestID()}
      scrollViewRef={scrollViewRef}
    >
      <HubText text={subHeader} colorKey="MEDIUM_EMPHASIS" />
      <PlanFeaturesList {...{ featureKeys, planFeaturesDictionary, scrollViewRef }} />
    </PlanSheet>
  );
}
