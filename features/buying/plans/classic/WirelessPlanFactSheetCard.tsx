/*
 * Shows the chosen plan's fact sheet, or an error card when it is missing. The hook decides which,
 * and this component only lays out the result.
 */
import { PpuModal, ServiceFactSheetCard, ServiceFactSheetError } from "@quarvel/features/buying/fact-sheet";
import { Spacing } from "@quarvel/ui/theme";
import { View } from "react-native";
import { planSfsId, wirelessPlanConfTestIds } from "../names";
import { type PlanFactSheetCardProps, usePlanFactSheet } from "../usePlanFactSheet";

export function WirelessPlanFactSheetCard(props: PlanFactSheetCardProps) {
  const { data, analytics } = props;
  // The explanation goes to a modal placed beside both cases, so it is mounted with the error card
  // too. The url is set after the labels are spread and so replaces any htmlContentUrl among them.
  const { isShown, isMissing, url, header, explanation } = usePlanFactSheet(props);
  if (!isShown) return null;
  return (
    <View testID={wirelessPlanConfTestIds.planServiceFactSheetContainer} style={{ padding: Spacing.M }}>
      {isMissing ? (
        <ServiceFactSheetError errorLabels={data?.labels?.error} errorAnalytics={analytics?.errorAnalytics} />
      ) : (
        <ServiceFactSheetCard
          sfsBaseId={planSfsId}
          serviceFactSheetLabels={{ ...data?.labels, htmlContentUrl: url }}
          serviceFactSheetAnalytics={analytics}
          serviceFactSheetHeaderProps={header}
        />
      )}
      <PpuModal {...explanation} />
    </View>
  );
}
