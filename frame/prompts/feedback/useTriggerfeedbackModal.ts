import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { storage, useStoredString } from "@quarvel/core/storage";
import { getAppDispatch } from "@quarvel/core/store";
import { TimeInMs } from "@quarvel/core/utils/pure";
import { useGetAppFeedbackKeys } from "./feedbackKeys";
import { setModal, setPageName } from "./feedbackSlice";
import { useFeedbackInfo } from "./useFeedbackInfo";

/** The page's own message of success comes first. */
const PAUSE_MS = 400;

const wholeNumber = (text: string | undefined) => Number.parseInt(text ?? "", 10);

function isDue(lastSeen: string | undefined, displayDays: number): boolean {
  if (!lastSeen) return true;
  const days = Math.ceil((Date.now() - Date.parse(lastSeen)) / TimeInMs.DAY);
  return days > displayDays;
}

/**
 * For screens on which something went well: gives a function that asks how the app is liked. It decides by
 * itself whether it is time, so call it each time.
 */
export function useTriggerfeedbackModal() {
  const keys = useGetAppFeedbackKeys();
  const [lastSeen, setLastSeen] = useStoredString(keys.LAST_SEEN);
  const { config } = useFeedbackInfo().feedbackInfo;
  const isClassicOn = useFeatureFlagEnabled("SVC_SHOW_APP_FEEDBACK");
  const isZidaruduOn = useFeatureFlagEnabled("SVC_SHOW_ZIDARUDU_APP_FEEDBACK");

  return async function triggerFeedbackModal(pageName: string): Promise<void> {
    const logins = await storage.getNumber(keys.SUCCESSFUL_LOGINS_NUMBER, 0);
    const isUnwanted = await storage.getBoolean(keys.DONT_SHOW_AGAIN, false);
    const hasLoginsEnough = logins >= wholeNumber(config?.loginNum);
    if (!(isClassicOn || isZidaruduOn) || !hasLoginsEnough || isUnwanted) return;

    setTimeout(() => {
      if (!isDue(lastSeen, wholeNumber(config?.displayDays))) return;
      setLastSeen(new Date().toISOString());
      getAppDispatch()(setPageName(pageName));
      getAppDispatch()(setModal(true));
    }, PAUSE_MS);
  };
}
