import { useSend } from "@quarvel/core/sending";
import { until } from "@quarvel/core/utils/pure";
import {
  finishChat,
  linkClickEvent,
  surveyAndExitApiCall,
  useCardMemory,
  useChatSelector,
} from "@quarvel/features/chat/conversation";
import { Button } from "@quarvel/ui/design-system/button";
import { InlineMessage } from "@quarvel/ui/design-system/message";
import { HeldWhileSent } from "@quarvel/ui/design-system/press";
import { Text } from "@quarvel/ui/design-system/text";
import { Space } from "@quarvel/ui/design-system/tokens";
import { showToast } from "@quarvel/ui/library/toast";
import { useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { text } from "../texts";
import { StarQuestion, ThumbsQuestion } from "./questions";
import { isComplete, type SurveyAnswers, surveyRecord } from "./surveyRecord";

async function submitFeedback(answers: SurveyAnswers) {
  linkClickEvent({
    pageOriginUrl: "/myquarvelapp/virtual/chat/feedback",
    linkPosition: "Body",
    linkName: "Submit Feedback",
    linkDestinationUrl: "",
  });
  if (!(await surveyAndExitApiCall(surveyRecord(answers)))) return;
  showToast({ text: text("chatPage.survey.thanks") });
  finishChat();
}

export function Survey() {
  const { bottom } = useSafeAreaInsets();
  const [answers, setAnswers] = useCardMemory<SurveyAnswers>("survey", {
    satisfaction: 0,
    ease: 0,
    recommend: 0,
  });
  const [wasRefused, setWasRefused] = useState(false);
  const hasFailed = useChatSelector(({ chat }) => chat.failedStep === "survey");
  const hasEnded = useChatSelector(({ chat }) => chat.isEndChatSession);
  const { send, isSending } = useSend(() => until(submitFeedback(answers)));

  const rated = (question: "satisfaction" | "ease" | "recommend") => ({
    question: text(`chatPage.survey.${question}`),
    rating: answers[question],
    onRate: (rating: number) => setAnswers((given) => ({ ...given, [question]: rating })),
  });

  return (
    <ScrollView contentContainerStyle={[styles.page, { paddingBottom: bottom + Space.lg }]}>
      <Text role="heading" styleName="headingLgBold" text={text("chatPage.survey.title")} />
      <HeldWhileSent isSending={isSending}>
        <StarQuestion {...rated("satisfaction")} isDemanded={wasRefused} />
        <StarQuestion {...rated("ease")} isDemanded={wasRefused} />
        <ThumbsQuestion
          question={text("chatPage.survey.solved")}
          answer={answers.solved}
          onAnswer={(solved) => setAnswers((given) => ({ ...given, solved }))}
        />
        <StarQuestion {...rated("recommend")} hint={text("chatPage.survey.optional")} />
      </HeldWhileSent>
      {hasFailed && (
        <InlineMessage isSpoken preset="urgent" showBackplate message={text("chatPage.survey.failed")} />
      )}
      <View style={styles.buttons}>
        <Button
          label={text("chatPage.survey.submit")}
          showSpinner={isSending || hasEnded}
          onPress={() => (isComplete(answers) ? send() : setWasRefused(true))}
        />
        <Button
          variant="secondary"
          label={text("chatPage.survey.skip")}
          disabled={isSending}
          onPress={finishChat}
        />
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { gap: Space.md, padding: Space.lg },
  buttons: { gap: Space.sm, marginTop: Space.xs },
});
