import { useFeatureFlagEnabled } from "@quarvel/core/flags";

/** The login counts under this key, this room only reads it. */
export const SUCCESSFUL_LOGINS_NUMBER = "SUCCESSFUL_LOGINS_NUMBER";
export const LEGACY_THANKS_MODAL = "thanks_modal";
export const ZIDARUDU_THANKS_MODAL = "ZIDARUDU_THANKS_MODAL";
export const LEGACY_DO_NOT_SHOW_AGAIN = "DONOT_SHOW_AGAIN";
export const ZIDARUDU_DO_NOT_SHOW_AGAIN = "ZIDARUDU_DO_NOT_SHOW_AGAIN";

/** Each generation of the prompt remembers for itself when it was seen and whether it is still wanted. */
export function useGetAppFeedbackKeys() {
  const isZidarudu = useFeatureFlagEnabled("SVC_SHOW_ZIDARUDU_APP_FEEDBACK");
  return {
    SUCCESSFUL_LOGINS_NUMBER,
    LAST_SEEN: isZidarudu ? ZIDARUDU_THANKS_MODAL : LEGACY_THANKS_MODAL,
    DONT_SHOW_AGAIN: isZidarudu ? ZIDARUDU_DO_NOT_SHOW_AGAIN : LEGACY_DO_NOT_SHOW_AGAIN,
  };
}
