/*
 * Fetches the feedback content when at least one of two flags is on, stores it, and draws the
 * prompt once the store says it is open. The second flag picks the newer sheet and wins when both
 * are on.
 */
import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { useAppDispatch } from "@quarvel/core/store";
import { useEffect } from "react";
import { View } from "react-native";
import { AppFeedbackModalContent } from "./AppFeedbackModalContent";
import { AppFeedbackPrompt } from "./AppFeedbackPrompt";
import { getFeebackInfo, setFeedbackAPIResponse } from "./feedbackSlice";
import { useFeedbackInfo } from "./useFeedbackInfo";

/** Asks how the app is liked whenever a screen triggered it; drawn once, above every screen. */
export function AppFeedbackModal() {
  const dispatch = useAppDispatch();
  const { isOpen, entryPrompt, feedbackInfo } = useFeedbackInfo();
  const isClassicOn = useFeatureFlagEnabled("SVC_SHOW_APP_FEEDBACK");
  const isZidaruduOn = useFeatureFlagEnabled("SVC_SHOW_ZIDARUDU_APP_FEEDBACK");

  useEffect(() => {
    if (!isClassicOn && !isZidaruduOn) return;
    // Only the second item of the result is used. When it is empty nothing is dispatched, and the
    // store keeps the content it had.
    void getFeebackInfo().then(([, info]) => info && dispatch(setFeedbackAPIResponse(info)));
  }, [isClassicOn, isZidaruduOn, dispatch]);

  // Being open is not enough: without an entry prompt there is no first step to show.
  if (!isOpen || !entryPrompt) return null;
  return (
    <View>
      {isZidaruduOn ? (
        <AppFeedbackPrompt />
      ) : (
        <AppFeedbackModalContent feedbackInfo={feedbackInfo} visible={isOpen} />
      )}
    </View>
  );
}
