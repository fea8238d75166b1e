/*
 * Chooses between three cards: the enrolled one when this phone knows of a trial, the server's
 * invitation when it has somewhere to lead, and otherwise the app's own invitation.
 */
import { useTrialActivationData } from "@quarvel/features/trial/state";
import { SlimCardHandleClick } from "@quarvel/frame/pages/card-factory/links";
import type { CmsCard } from "@quarvel/frame/pages/card-factory/names";
import { text } from "../texts";
import HomeUnauthEmptyState from "./HomeUnauthEmptyState";
import { TrialCard } from "./TrialCard";
import TryQuarvelEnrolledCard from "./TryQuarvelEnrolledCard";
import { JOIN_CARD } from "./trialCardShapes";

type JoinCard = CmsCard<{ linkText?: string }>;

/** Invites visitors to try the network beside their own. Of a trial that is under way only this phone knows. */
export default function JoinTryQuarvelCard(card: JoinCard) {
  // Activation data without a ban counts as not enrolled.
  const isEnrolled = !!useTrialActivationData()?.ban;
  return isEnrolled ? <TryQuarvelEnrolledCard /> : <Invitation {...card} />;
}

function Invitation({ name, title, subtitle, data, destLink, analytics, positionIndex }: JoinCard) {
  // Without a destination a press would lead nowhere, so the card that opens the shop takes over.
  // The texts go along unfilled, as it has its own defaults.
  if (!destLink) return <HomeUnauthEmptyState title={title} subtitle={subtitle} linkText={data?.linkText} />;
  return (
    <TrialCard
      shape={JOIN_CARD}
      title={title || text("welcome.join.title")}
      subtitle={subtitle || text("welcome.join.subtitle")}
      linkText={data?.linkText || text("welcome.join.start")}
      onPress={() => SlimCardHandleClick(false, destLink, name, analytics, positionIndex)}
    />
  );
}
