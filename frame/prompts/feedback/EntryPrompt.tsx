/*
 * Draws the question of the first step with a thumbs down and a thumbs up button for the newer
 * sheet. StepTexts writes the words and reports the page under the entry record of the content,
 * while the handlers passed in decide what follows a press. The props type is shared with the
 * classic version.
 */
import { Button } from "@quarvel/ui/design-system/button";
import { Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { StyleSheet, View } from "react-native";
import { useAppFeedbackAnalytics } from "./feedbackAnalytics";
import type { EntryPromptInfo } from "./feedbackInfo";
import { StepTexts } from "./StepTexts";
import { FeedbackModalTestIds } from "./testIds";

export interface EntryPromptProps {
  /**
   * May be missing, since it is content. The texts then fall back to empty strings and the buttons
   * have no accessibility label, but both can still be pressed.
   */
  entryPrompt?: EntryPromptInfo;
  onThumbsDownPress: () => void;
  onThumbsUpPress: () => void;
}

/** The first step: is the app liked? */
export function EntryPrompt({ entryPrompt, onThumbsDownPress, onThumbsUpPress }: EntryPromptProps) {
  const { entryPageLoadAnalytics } = useAppFeedbackAnalytics();
  return (
    <View style={styles.step}>
      <StepTexts step={entryPrompt} pageLoad={entryPageLoadAnalytics} />
      <View style={styles.thumbs}>
        <Button
          type="icon"
          icon={MyQuarvelIcons.ThumbsDown}
          accessibilityLabel={entryPrompt?.actions?.thumbsDown?.label}
          testID={FeedbackModalTestIds.thumbsDownIcon}
          onPress={onThumbsDownPress}
        />
        <Button
          type="icon"
          icon={MyQuarvelIcons.ThumbsUp}
          accessibilityLabel={entryPrompt?.actions?.thumbsUp?.label}
          testID={FeedbackModalTestIds.thumbsUpIcon}
          onPress={onThumbsUpPress}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  step: { gap: Space.xs },
  thumbs: { flexDirection: "row", justifyContent: "center", gap: Space.md, marginTop: Space.md },
});
