import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { storage, useStoredString } from "@quarvel/core/storage";
import { getAppDispatch } from "@quarvel/core/store";
import { TimeInMs } from "@quarvel/core/utils/pure";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useRef } from "react";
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
 * itself whether it is time, so call it each time. Whoever has gone on to another page is not asked. A page that closes
 * itself calls it right after that, and the customer is asked where this has led.
 */
export function useTriggerfeedbackModal() {
  const keys = useGetAppFeedbackKeys();
  const [lastSeen, setLastSeen] = useStoredString(keys.LAST_SEEN);
  const { config } = useFeedbackInfo().feedbackInfo;
  const isClassicOn = useFeatureFlagEnabled("SVC_SHOW_APP_FEEDBACK");
  const isZidaruduOn = useFeatureFlagEnabled("SVC_SHOW_ZIDARUDU_APP_FEEDBACK");

  // As it was drawn last: a page that has closed itself just now was in front.
  const isInFront = useRef(false);
  useFocusEffect(
    useCallback(() => {
      isInFront.current = true;
      return () => {
        isInFront.current = false;
      };
    }, []),
  );

  return async function triggerFeedbackModal(pageName: string): Promise<void> {
    if (!isInFront.current) return;
    const logins = await storage.getNumber(keys.SUCCESSFUL_LOGINS_NUMBER, 0);
    const isUnwanted = await storage.getBoolean(keys.DONT_SHOW_AGAIN, false);
    const hasLoginsEnough = logins >= wholeNumber(config?.loginNum);
    if (!(isClassicOn || isZidaruduOn) || !hasLoginsEnough || isUnwanted) return;

    const page = rootNavigation.getCurrentRouteKey();
    setTimeout(() => {
      if (rootNavigation.getCurrentRouteKey() !== page) return;
      if (!isDue(lastSeen, wholeNumber(config?.displayDays))) return;
      setLastSeen(new Date().toISOString());
      getAppDispatch()(setPageName(pageName));
      getAppDispatch()(setModal(true));
    }, PAUSE_MS);
  };
}
