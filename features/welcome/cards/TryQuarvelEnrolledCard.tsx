/*
 * Turns the phone's trial data into one TrialCard, using its status and remaining days for the
 * texts. A registered trial gets the install link and its own subtitle; any other state, missing
 * data included, gets the ordinary link. Both links lead to the same entry point.
 */
import {
  daysLeftOf,
  navigateToTryQuarvelEntryPoint,
  type PublishedTrial,
  TrialStatus,
  useTrialActivationData,
} from "@quarvel/features/trial/state";
import { sendClickImpression } from "@quarvel/frame/pages/card-factory/links";
import type { CmsCard } from "@quarvel/frame/pages/card-factory/names";
import { text } from "../texts";
import { TrialCard } from "./TrialCard";
import { ENROLLED_CARD } from "./trialCardShapes";

/** Leads a visitor who has a trial on this phone back to it. */
export default function TryQuarvelEnrolledCard({ analytics, positionIndex = 0 }: Partial<CmsCard>) {
  const trial = useTrialActivationData();
  const isToInstall = trial?.status === TrialStatus.REGISTERED;

  function goOn() {
    // Only a card given a linkClick reports its press; the visitor is taken on either way.
    if (analytics?.linkClick) sendClickImpression(analytics.linkClick, positionIndex);
    void navigateToTryQuarvelEntryPoint();
  }

  return (
    <TrialCard
      shape={ENROLLED_CARD}
      title={text("welcome.enrolled.title")}
      subtitle={progressOf(trial)}
      linkText={text(isToInstall ? "welcome.enrolled.install" : "welcome.enrolled.link")}
      onPress={goOn}
    />
  );
}

/**
 * Status goes before dates, so a registered trial shows no days. Otherwise 3 gives daysLeft, 1
 * lastDay, 0 or -2 over, and no count goOn.
 */
function progressOf(trial: PublishedTrial | undefined): string {
  if (trial?.status === TrialStatus.REGISTERED) return text("welcome.enrolled.registered");
  const days = daysLeftOf(trial?.expirationDate);
  if (days === undefined) return text("welcome.enrolled.goOn");
  if (days <= 0) return text("welcome.enrolled.over");
  return days === 1 ? text("welcome.enrolled.lastDay") : text("welcome.enrolled.daysLeft", { days });
}
