/*
 * Shows one question, chosen by the index in the route, and takes the answer to it. Answers gather
 * in an object that the pages of one visit share through the context. Each press writes into it
 * and pushes the next question; after the last, the whole object is sent and the reply opens the
 * recommendation. Both outcomes of sending wait until this page is in front.
 */
import { useSend } from "@quarvel/core/sending";
import { useOwnPage } from "@quarvel/frame/navigation/own-page";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { Space } from "@quarvel/ui/design-system/tokens";
import { Words } from "@quarvel/ui/page-pieces";
import { StyleSheet, View } from "react-native";
import { failQuestionnaire } from "./leaveQuestionnaire";
import { QuestionFrame } from "./QuestionFrame";
import { useQuestionnaire } from "./questionnaireContext";
import { type Answer, getRecommendation } from "./questionnaireService";
import { WbbQuestionerAnswers } from "./WbbQuestionerAnswers";

/** An answer leads to the next question, and the last one to what we recommend. */
export function QuestionPage({ route, navigation }: ScreenProps<"WbbQuestion">) {
  const { questions, labels, earlierFailures, answers } = useQuestionnaire();
  const { index } = route.params;
  const question = questions[index];
  const page = useOwnPage();
  const judging = useSend(() => getRecommendation(answers), {
    onSent: ({ isBoosterRecommended }) =>
      page.goOnInFront(() => navigation.navigate("recommendations", { isBoosterRecommended })),
    // The labels came with the questions, so a failure this late can use the server's own words.
    onFailed: () => page.goOnInFront(() => failQuestionnaire(earlierFailures, labels)),
  });
  if (!question) return null;

  // The focus check stops presses after a push. While the recommendation is fetched this page
  // stays in front, and there isSending stops them.
  function goOn({ id }: Answer) {
    // Another press, while the next page slides in, would open it twice.
    if (!navigation.isFocused() || judging.isSending) return;
    // Stored under the question's id, so answering again after a step back replaces the old
    // answer. With 3 questions, index 1 pushes index 2, and index 2 sends.
    answers[question!.id] = id;
    if (index + 1 < questions.length) navigation.push("WbbQuestion", { index: index + 1 });
    else void judging.send();
  }

  return (
    <QuestionFrame numberOfSteps={questions.length} currentStep={index + 1} earlierFailures={earlierFailures}>
      <View style={styles.words}>
        <Words isTitle styleName="headingLgBold" text={question.title} />
        <Words styleName="bodyBaseRegular" color="textBodySubtle" text={question.subtitle} />
      </View>
      <WbbQuestionerAnswers
        answers={question.answers}
        onAnswerSelected={goOn}
        showSpinnerOnSelectedAnswer={judging.isSending}
      />
    </QuestionFrame>
  );
}

const styles = StyleSheet.create({ words: { gap: Space.xs } });
