import { getAppSelector } from "@quarvel/core/store";
import type { MobileSecurityModalStackScreenName as Names } from "@quarvel/features/security/names";
import { selectMsdbDevices } from "@quarvel/features/security/state";
import { useContext } from "react";
import { reportDashboard, reportSaved } from "./analytics";
import { generateAccountData } from "./rules";
import { SafeGuardProviderContext, useHasChanges } from "./SafeGuardProvider";
import { useSafeguardSteps } from "./useSafeguardSteps";

type SavingStep = (typeof Names)["SAFEGUARD_ACCOUNT_LIST" | "SAFEGUARD_TERMS_AND_CONDITIONS"];

/** Closes at once; how the save went is told by a toast. */
export function useSaveAndClose(step: SavingStep) {
  const { tempSafeGuardStatus, saveSafeGuardStatus, setIsFirstTimeLock } =
    useContext(SafeGuardProviderContext);
  const steps = useSafeguardSteps();
  // Sent already, or made elsewhere while the terms were read: an empty change would be refused.
  const hasChanges = useHasChanges();

  return () => {
    const accounts = {
      numberAccountsShown: Object.keys(generateAccountData(getAppSelector(selectMsdbDevices))).length,
      numberAccountsLocked: Object.values(tempSafeGuardStatus).filter((lock) => lock.banSafeguardEnabled)
        .length,
    };
    if (hasChanges) void saveSafeGuardStatus().then((statusCode) => reportSaved(step, statusCode, accounts));
    reportDashboard();
    steps.close();
    setIsFirstTimeLock(false);
  };
}
