/*
 * Shows a plan's fact sheet on the full-screen page. usePlanFactSheet turns the props into the
 * whole state: nothing to show, a missing sheet, or a url with its header; this component only
 * maps that to views. The explanation modal is mounted beside either outcome, so it is there for
 * the error as well.
 */
import {
  PpuModalV2,
  ServiceFactSheetCardFs,
  ServiceFactSheetError,
  ServiceFactSheetFSHeader,
} from "@quarvel/features/buying/fact-sheet";
import { Space } from "@quarvel/ui/design-system/tokens";
import { View } from "react-native";
import { planSfsId, wirelessPlanFSTestIds } from "../names";
import { type PlanFactSheetCardProps, usePlanFactSheet } from "../usePlanFactSheet";

export function WirelessPlanFSFactSheetCard(props: PlanFactSheetCardProps) {
  const { data, analytics } = props;
  // The hook runs before the early return, so the order of hooks stays the same whether or not the
  // card is shown.
  const { isShown, isMissing, url, header, explanation } = usePlanFactSheet(props);
  if (!isShown) return null;
  return (
    <View testID={wirelessPlanFSTestIds.planServiceFactSheetContainer}>
      {isMissing ? (
        <ServiceFactSheetError
          errorLabels={data?.labels?.error}
          errorAnalytics={analytics?.errorAnalytics}
          customContainerStyle={{ padding: Space.md }}
        />
      ) : (
        <ServiceFactSheetCardFs
          sfsBaseId={planSfsId}
          serviceFactSheetLabels={{ ...data?.labels, htmlContentUrl: url }}
          serviceFactSheetAnalytics={analytics}
          renderHeader={() => <ServiceFactSheetFSHeader {...header} />}
        />
      )}
      <PpuModalV2 {...explanation} />
    </View>
  );
}
