/*
 * Offers the survey or a "not now" under the second step. The labels come from the feedback
 * content in the store, while the caller decides what each answer does.
 */
import { Button } from "@quarvel/ui/design-system/button";
import { Space } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";
import { FeedbackModalTestIds } from "./testIds";
import { useFeedbackInfo } from "./useFeedbackInfo";

/** The two ways out of the second step. */
export function FeedbackAnswers({
  onGiveFeedback,
  onNotNow,
}: {
  onGiveFeedback: () => void;
  onNotNow: () => void;
}) {
  // Both must be objects even when the content lacks them, as they are read without a check; only
  // notNow itself may be missing.
  const { feedbackObj, feedbackActions } = useFeedbackInfo();
  return (
    <View style={styles.answers}>
      <Button
        label={feedbackObj.label}
        testID={FeedbackModalTestIds.giveFeedbackButton}
        onPress={onGiveFeedback}
      />
      <Button
        variant="frameless"
        label={feedbackActions.notNow?.label}
        testID={FeedbackModalTestIds.notNowButton}
        onPress={onNotNow}
      />
    </View>
  );
}

const styles = StyleSheet.create({ answers: { gap: Space.xs, marginTop: Space.md } });
