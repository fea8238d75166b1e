/*
 * Draws one toggle for each question that has a text, in the order of the entries. The answers
 * belong to the caller: a toggle finds its value in them by question code, and a change reports
 * only that code, not the new value.
 */
import {
  type ConditionAnswer,
  isQuestionAnsweredYes,
  type QuestionsAndTips,
  tradeInDeviceSpecTestIds,
  tradeInText,
} from "@quarvel/features/trade-in/offers";
import { Toggle } from "@quarvel/ui/design-system/toggle";
import { Space } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";

/** Few know what keeps a phone bound to its owner. */
const DEACTIVATED = "DEACTIVATED";

interface CheckYourDeviceQuestionsFSProps {
  questionsAndTips: QuestionsAndTips;
  answers: ConditionAnswer[];
  handleAnswerChange: (questionCode: string) => void;
}

/**
 * The hint for DEACTIVATED steps in only for a null or undefined subtitle; an empty one is kept as
 * it is.
 */
export const CheckYourDeviceQuestionsFS = ({
  questionsAndTips,
  answers,
  handleAnswerChange,
}: CheckYourDeviceQuestionsFSProps) => (
  <View style={styles.questions}>
    {Object.entries(questionsAndTips).map(
      ([code, { question, questionSubtitle }]) =>
        !!question && (
          <Toggle
            key={code}
            testID={tradeInDeviceSpecTestIds.questionToggle}
            title={question}
            subtitle={
              questionSubtitle ??
              (code === DEACTIVATED ? tradeInText("tradeInSteps.deactivatedHint") : undefined)
            }
            value={isQuestionAnsweredYes(code, answers)}
            onValueChange={() => handleAnswerChange(code)}
          />
        ),
    )}
  </View>
);

const styles = StyleSheet.create({ questions: { gap: Space.lg } });
