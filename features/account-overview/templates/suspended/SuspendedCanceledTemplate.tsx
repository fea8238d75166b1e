/*
 * Shows the suspended card only while its feature flag is on, and otherwise nothing; without
 * labels the card itself turns to the store.
 */
import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import type { SuspendedCanceledLabels } from "@quarvel/features/account-overview/state";
import { SuspendedCanceledCard } from "./SuspendedCanceledCard";

export default function SuspendedCanceledTemplate({ labels }: { labels?: SuspendedCanceledLabels }) {
  const isOffered = useFeatureFlagEnabled("SVC_MAS_PROVIDE_SUSPENDED_CANCELED_CARD");
  return isOffered ? <SuspendedCanceledCard labels={labels} /> : null;
}
