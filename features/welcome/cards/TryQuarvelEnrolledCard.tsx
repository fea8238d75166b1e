import { TimeInMs } from "@quarvel/core/utils/pure";
import { type TrialActivationData, useTrialActivationData } from "@quarvel/features/trial/state";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { SharedTabsScreensStackScreenName } from "@quarvel/frame/navigation/screen-names";
import { sendClickImpression } from "@quarvel/frame/pages/card-factory/links";
import type { CmsCard } from "@quarvel/frame/pages/card-factory/names";
import { text } from "../texts";
import { TrialCard } from "./TrialCard";
import { ENROLLED_CARD } from "./trialCardShapes";

/** Leads a visitor who has a trial on this phone back to it. */
export default function TryQuarvelEnrolledCard({ analytics, positionIndex = 0 }: Partial<CmsCard>) {
  const trial = useTrialActivationData();

  function openDashboard() {
    if (analytics?.linkClick) sendClickImpression(analytics.linkClick, positionIndex);
    rootNavigation.navigate(SharedTabsScreensStackScreenName.TRYQUARVEL_DASHBOARD);
  }

  return (
    <TrialCard
      shape={ENROLLED_CARD}
      title={text("welcome.enrolled.title")}
      subtitle={progressOf(trial ?? {})}
      linkText={text("welcome.enrolled.link")}
      onPress={openDashboard}
    />
  );
}

function progressOf({ expirationDate = "" }: TrialActivationData): string {
  const days = Math.ceil((Date.parse(expirationDate) - Date.now()) / TimeInMs.DAY);
  if (Number.isNaN(days)) return text("welcome.enrolled.goOn");
  if (days <= 0) return text("welcome.enrolled.over");
  return days === 1 ? text("welcome.enrolled.lastDay") : text("welcome.enrolled.daysLeft", { days });
}
