/*
 * Picks, from the backup cards sent with the outage, the one for the phone's present state, and
 * pairs its words with an action that opens backup. There is no result when no card was sent for
 * that state.
 */
import { useStoredBoolean } from "@quarvel/core/storage";
import { openBackup, useBackupState, useIsEnrolled } from "@quarvel/features/internet/backup/phone";
import { IB_ACTIVATION_STATUS } from "@quarvel/features/internet/backup-keys";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { ibCardVariant, type OutageDetails } from "../outage";

/** What internet backup can do in this outage, as this phone stands right now. */
export function useOutageIBCard(ibCard: OutageDetails["ibCard"], ban: string) {
  const isEnrolled = useIsEnrolled();
  // No stored value counts as not activated.
  const [isActivated = false] = useStoredBoolean(IB_ACTIVATION_STATUS);
  const backupState = useBackupState();
  const card = ibCard?.[ibCardVariant({ isEnrolled, isActivated, backupState })];
  if (!card) return undefined;

  const onPress = () => {
    // A phone that is not enrolled gets the `offer` variant, so only clicks on the offer are
    // reported here.
    if (!isEnrolled) reportClick(card.linkData?.analytics);
    openBackup(isEnrolled, ban);
  };
  return { header: card.title, body: card.description, link: { label: card.linkData?.label ?? "", onPress } };
}
