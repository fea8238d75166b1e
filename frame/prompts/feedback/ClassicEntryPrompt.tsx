/*
 * Draws the question and two bare thumb icons for the classic card. It takes the same props as the
 * newer entry prompt, so the steps hook can serve both. StepTexts writes the words and reports the
 * page, and a press goes straight to the handler passed in.
 */
import { Opacity, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { Pressable, StyleSheet, View } from "react-native";
import type { EntryPromptProps } from "./EntryPrompt";
import { useAppFeedbackAnalytics } from "./feedbackAnalytics";
import { StepTexts } from "./StepTexts";
import { FeedbackModalTestIds } from "./testIds";
import { ThumbsDownIcon, ThumbsUpIcon } from "./thumbIcons";

/** The first step as the classic card draws it. */
export function ClassicEntryPrompt({ entryPrompt, onThumbsUpPress, onThumbsDownPress }: EntryPromptProps) {
  const color = useColors("iconLink");
  const { entryPageLoadAnalytics } = useAppFeedbackAnalytics();
  // The order here is the order on screen, thumbs down first. The const assertion keeps each
  // action a literal type, so "thumbsDown" can index the content's actions and, as
  // "thumbsDownIcon", the test ids.
  const thumbs = [
    { action: "thumbsDown", Icon: ThumbsDownIcon, onPress: onThumbsDownPress },
    { action: "thumbsUp", Icon: ThumbsUpIcon, onPress: onThumbsUpPress },
  ] as const;

  return (
    <>
      <StepTexts step={entryPrompt} pageLoad={entryPageLoadAnalytics} headingStyle="headingLgBold" />
      <View style={styles.thumbs}>
        {thumbs.map(({ action, Icon, onPress }) => (
          <Pressable
            key={action}
            testID={FeedbackModalTestIds[`${action}Icon`]}
            accessibilityRole="button"
            accessibilityLabel={entryPrompt?.actions?.[action]?.label}
            onPress={onPress}
            style={({ pressed }) => pressed && { opacity: Opacity._80 }}
          >
            <Icon color={color} />
          </Pressable>
        ))}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  thumbs: {
    width: 150,
    alignSelf: "center",
    flexDirection: "row",
    justifyContent: "space-between",
    marginTop: Space.md,
  },
});
