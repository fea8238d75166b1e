import { SlimCardHandleClick } from "@quarvel/frame/pages/card-factory/links";
import type { CmsCard } from "@quarvel/frame/pages/card-factory/names";
import { TrialCard } from "./TrialCard";
import { JOIN_CARD } from "./trialCardShapes";

/** Invites visitors to try the network beside their own. */
export default function JoinTryQuarvelCard(card: CmsCard<{ linkText: string }>) {
  const { name, title, subtitle, data, destLink, analytics, positionIndex } = card;
  return (
    <TrialCard
      shape={JOIN_CARD}
      title={title}
      subtitle={subtitle}
      linkText={data?.linkText}
      onPress={() => SlimCardHandleClick(false, destLink, name, analytics, positionIndex)}
    />
  );
}
