/*
 * Chooses by feature flag between the slim security card and the large one, and hands either the
 * whole card unchanged.
 */
import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { SlimSecurityCard } from "@quarvel/features/security/summary";
import type { CmsCard } from "@quarvel/frame/pages/card-factory/names";
import { type MsdbCardData, MsdbCardRoot } from "./MsdbCardRoot";

export default function MsdbCard(card: CmsCard<MsdbCardData>) {
  return useFeatureFlagEnabled("SVC_SLIM_SECURITY_CARD") ? (
    <SlimSecurityCard {...card} />
  ) : (
    <MsdbCardRoot {...card} />
  );
}
