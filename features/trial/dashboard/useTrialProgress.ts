import { getCurrentLanguage } from "@quarvel/core/i18n";
import { Tempo } from "@quarvel/core/utils/pure";
import type { MainTrialCardData } from "@quarvel/features/trial/names";
import { daysLeftOf, trialLengthInDays, useTrialActivationData } from "@quarvel/features/trial/state";
import { text } from "./texts";

/** How far the trial is, by the phone's clock. The phone's own record comes before what the server tells. */
export function useTrialProgress({ trialNumber, expirationDate }: NonNullable<MainTrialCardData["content"]>) {
  const trial = useTrialActivationData();
  const endsAt = trial?.expirationDate ?? expirationDate;
  const length = trialLengthInDays();
  const daysLeft = daysLeftOf(endsAt);
  return {
    trialNumber: trial?.subscriberNumber ?? trialNumber,
    isOver: daysLeft !== undefined && daysLeft <= 0,
    length,
    daysGone: length - (daysLeft ?? length),
    ...wordsOf(daysLeft, endsAt),
  };
}

/** What only a running trial is good for has no place on the dashboard afterwards. */
export const useIsTrialOver = () => (daysLeftOf(useTrialActivationData()?.expirationDate) ?? 1) <= 0;

function wordsOf(daysLeft: number | undefined, endsAt = ""): { title: string; subtitle: string } {
  if (daysLeft === undefined)
    return { title: text("trialCards.running"), subtitle: text("trialCards.runningSubtitle") };
  if (daysLeft <= 0) return { title: text("trialCards.over"), subtitle: text("trialCards.overSubtitle") };
  const day = Tempo(endsAt).locale(getCurrentLanguage()).format(text("trialCards.dayFormat"));
  return {
    title: daysLeft === 1 ? text("trialCards.lastDay") : text("trialCards.daysLeft", { days: daysLeft }),
    subtitle: text("trialCards.until", { day }),
  };
}
