import { featureFlagsManager, useFeatureFlagEnabled } from "@quarvel/core/flags";
import { logger } from "@quarvel/core/logger";
import { useAppDispatch } from "@quarvel/core/store";
import { getErrorMessage, until } from "@quarvel/core/utils/pure";
import { kobrixService } from "@quarvel/frame/login/line-number";
import { loginModule } from "@quarvel/frame/login/module";
import { UserAccountType } from "@quarvel/frame/login/types";
import { useCallback, useEffect, useState } from "react";
import { failureSubmitEvent, sendAnalyticsFormResponse, successSubmitEvent } from "../analytics";
import { accountOfOwnLine } from "../ownLine";
import { setWirelessAccountLock } from "../state";

/** A refusal is named after what the customer can do about it: use their own line, give the password, or call care. */
export type Eligibility = "pending" | "eligible" | Refusal;
export type Refusal = "ownLine" | "password" | "care";

/** So often one visit asks for the password. */
const MAX_SHOWN_TIMES = 3;

const isCheckedByOwnLine = () => featureFlagsManager.getFeatureFlag("SVC_ENABLE_WAL_KOBRIX_AUTH");

/** What proves that the account's holder has the phone in hand, or "". */
async function checkIsEligibleKobrix(): Promise<string> {
  if (!isCheckedByOwnLine()) return (await loginModule.performThirdPartAuthentication()) ?? "";
  const ctn = await kobrixService.neededCtn();
  return accountOfOwnLine(UserAccountType.WIRELESS) ? ctn : "";
}

/** Whether the customer may go past the intro. One whom the back end turns down may still prove who they are. */
export function useEligibility(isEligible: boolean | undefined) {
  const isUnchecked = useFeatureFlagEnabled("SVC_WAL_SKIP_ELIGIBILITY_CHECK");
  const hasLineCheck = useFeatureFlagEnabled("SVC_ENABLE_SAFEGUARD_EAP");
  const { outcome, checkLine } = useLineCheck();

  function processEligibility(): Eligibility {
    if (isUnchecked || isEligible) return "eligible";
    if (isEligible === undefined) return "pending";
    return hasLineCheck ? outcome : "care";
  }
  const eligibility = processEligibility();

  const needsLineCheck = !isUnchecked && isEligible === false && hasLineCheck;
  useEffect(() => {
    if (needsLineCheck) void checkLine();
  }, [needsLineCheck, checkLine]);

  useEffect(() => {
    if (eligibility === "eligible") sendAnalyticsFormResponse(true, successSubmitEvent);
    else if (eligibility !== "pending")
      sendAnalyticsFormResponse(false, failureSubmitEvent, "403", "Not eligible");
  }, [eligibility]);

  return { eligibility, checkLine };
}

function useLineCheck() {
  const dispatch = useAppDispatch();
  const [proof, setProof] = useState<string>();
  const [shownTimes, setShownTimes] = useState(0);

  const checkLine = useCallback(async () => {
    setProof(undefined);
    const [error, found = ""] = await until(checkIsEligibleKobrix());
    if (error) logger.error("checkIsEligibleKobrix failed", getErrorMessage(error));
    // A check that broke down is not held against the customer.
    setShownTimes((times) => (error ? 0 : times + 1));
    setProof(found);
    dispatch(setWirelessAccountLock(found));
  }, [dispatch]);

  return { outcome: outcomeOf(proof, shownTimes), checkLine };
}

function outcomeOf(proof: string | undefined, shownTimes: number): Eligibility {
  if (proof === undefined) return "pending";
  if (proof) return "eligible";
  if (isCheckedByOwnLine()) return "ownLine";
  return shownTimes < MAX_SHOWN_TIMES ? "password" : "care";
}
