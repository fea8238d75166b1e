/*
 * Turns the overview in the store into a card with one sentence and a matching icon. `callState`
 * decides both, so the card and the slim row, which shares the icon, judge alike.
 */
import { useAppSelector } from "@quarvel/core/store";
import { ServiceStatusCard } from "@quarvel/features/security/service-status";
import { selectSecurityDashboardOverview } from "@quarvel/features/security/state";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import type { StyleProp, ViewStyle } from "react-native";
import { callState } from "./callState";

interface CallStateCardProps {
  customStyle?: StyleProp<ViewStyle>;
  /** Laid over it while a line is without call blocking. */
  warningCustomStyle?: StyleProp<ViewStyle>;
}

export function CallStateCard({ customStyle, warningCustomStyle }: CallStateCardProps) {
  // With 3 phones and blocking active on 1, two lines are left, so this is a warning that names 2.
  const state = callState(useAppSelector(selectSecurityDashboardOverview));
  // Until the overview has come, or with a total of 0, there is no card.
  if (!state) return null;
  return (
    <ServiceStatusCard
      icon={<CallStateIcon isWarning={state.isWarning} size={20} />}
      description={state.words}
      customStyles={{ container: [customStyle, state.isWarning && warningCustomStyle] }}
      testID="callStateCard"
    />
  );
}

export const CallStateIcon = ({ isWarning, size }: { isWarning: boolean; size: number }) =>
  isWarning ? (
    <MyQuarvelIcons.ExclamationTriangleFilled colorKey="iconWarning" size={size} />
  ) : (
    <MyQuarvelIcons.CheckCircleFilled colorKey="iconSuccess" size={size} />
  );
