import { Live } from "@quarvel/core/config";
import { featureFlagsManager, useFeatureFlagEnabled } from "@quarvel/core/flags";
import { logger } from "@quarvel/core/logger";
import { mobileConfigModule } from "@quarvel/core/mobile-config/module";
import { getErrorMessage } from "@quarvel/core/utils/pure";
import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useState } from "react";
import { calculateTrialPeriodStatus, isTrialOutdated, type TrialPeriodStatus } from "./trialPeriod";
import {
  deleteStoredTrial,
  getTrialActivationData,
  getTrialStatus,
  statusOf,
  storeTrialActivationData,
  type TrialActivationData,
  TrialStatus,
} from "./trialStorage";

export interface PublishedTrial extends TrialActivationData {
  status: TrialStatus;
  isActive: boolean;
}

/** Nothing until the device's record has been read. */
const published = new Live<PublishedTrial | undefined>(undefined);
let periodAtStart: TrialPeriodStatus | null = null;

export const trialActivationData$ = published.changes$;
export const useTrialActivationData = published.useValue;
export const latestTrialActivationData = () => published.value;

/** As it was when the app started; null without a trial that is installed and has an end. */
export const getTrialPeriodStatus = () => periodAtStart;

function publish(record: TrialActivationData): void {
  const status = statusOf(record);
  published.value = { ...record, status, isActive: status === TrialStatus.ACTIVATED };
}

/** Tells all who follow the trial, and with `store` also the device. */
export async function setTrialActivationData(
  record: TrialActivationData,
  { store }: { store: boolean },
): Promise<void> {
  logger.info("Updating trial activation data");
  if (store) await storeTrialActivationData(record);
  publish(record);
}

/** Forgets the trial, so that another may begin. */
export async function resetTrialActivationData(): Promise<void> {
  await deleteStoredTrial();
  periodAtStart = null;
  publish({});
}

/** As after a new installation of the app: only the account number is known. */
export async function resetTrialLocalData(): Promise<void> {
  const ban = published.value?.ban;
  await deleteStoredTrial({ keepBan: true });
  publish({ ban });
}

/** For the start of the app: what the device holds, and in which period it is. */
export async function readStoredTrial(): Promise<void> {
  const record = (await getTrialActivationData().catch(() => null)) ?? {};
  const endsOn = statusOf(record) === TrialStatus.ACTIVATED && record.expirationDate;
  periodAtStart = endsOn ? calculateTrialPeriodStatus(endsOn) : null;
  publish(record);
  if (!endsOn || !featureFlagsManager.getFeatureFlag("SVC_TRYQUARVEL_RENEW_TRIAL_ENABLED")) return;
  removeOutdatedTrial(endsOn).catch((error) =>
    logger.error("The ended trial could not be removed", getErrorMessage(error)),
  );
}

async function removeOutdatedTrial(endsOn: string): Promise<void> {
  await mobileConfigModule.ready;
  const isStillThere = published.value?.expirationDate === endsOn;
  if (isStillThere && isTrialOutdated(endsOn)) await resetTrialActivationData();
}

/** Looks anew each time the screen comes to the front. */
export function useHasTrialActivated(): boolean {
  const isOffered = useFeatureFlagEnabled("SVC_ACCR_TRYQUARVEL_ENABLED");
  const [isActivated, setIsActivated] = useState(false);
  useFocusEffect(
    useCallback(() => {
      if (!isOffered) return setIsActivated(false);
      let isWanted = true;
      void getTrialStatus().then((status) => isWanted && setIsActivated(status === TrialStatus.ACTIVATED));
      return () => {
        isWanted = false;
      };
    }, [isOffered]),
  );
  return isActivated;
}
