/*
 * Draws the security row among other cards and opens the dashboard on a press. Its overview comes
 * with the card's own data and not from the store, but goes through the same `callState`.
 */
import type { MsdbData } from "@quarvel/features/security/state";
import { sendClickImpression } from "@quarvel/frame/pages/card-factory/links";
import type { CmsCard } from "@quarvel/frame/pages/card-factory/names";
import { SlimCard } from "@quarvel/frame/pages/card-factory/slim-card";
import { MyQuarvelPictograms } from "@quarvel/ui/icons/ds";
import { CallStateIcon } from "./CallStateCard";
import { callState } from "./callState";
import { openSecurityDashboard } from "./openSecurityDashboard";
import { text } from "./texts";

/** The state of the customer's protection in one row, which opens the dashboard. */
export function SlimSecurityCard({ title, data, analytics, positionIndex = 0 }: CmsCard<MsdbData>) {
  // Undefined when no phone is counted: the row then stays, with title and press, but without
  // sentence and small icon.
  const state = callState(data?.securityDashboardOverview);

  function open() {
    // The click is reported before leaving, and only if the card brought analytics for it. The
    // same position goes on to the dashboard.
    if (analytics?.linkClick) sendClickImpression(analytics.linkClick, positionIndex);
    openSecurityDashboard(positionIndex);
  }

  return (
    <SlimCard
      title={title || text("securitySummary.title")}
      description={state?.words}
      descriptionIcon={state && <CallStateIcon isWarning={state.isWarning} size={16} />}
      icon={<MyQuarvelPictograms.GeneralSecurity size={48} />}
      onPress={open}
      testID="slimSecurityCard"
    />
  );
}
