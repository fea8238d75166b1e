import { translate } from "@quarvel/core/i18n";
import { isEmpty } from "@quarvel/core/utils/pure";
import { ANSWER_YES, TradeInDeviceCondition } from "./names";
import "./texts";
import type { ConditionAnswer, QuestionsAndTips, TradeInLabels, TradeInModelDetails } from "./types";

const ANSWER_NO = "No";

const answered = (questionCode: string, isYes: boolean): ConditionAnswer => ({
  answerText: isYes ? ANSWER_YES : ANSWER_NO,
  skuCode: isYes ? "Y" : "N",
  questionCode,
});

/** Of a phone that works, whose screen is whole and that its owner can sign out of. */
export const DEFAULT_ANSWERS: ConditionAnswer[] = ["POWER_ON", "LCD_FUNCTIONALITY", "DEACTIVATED"].map(
  (code) => answered(code, true),
);

export const isQuestionAnsweredYes = (questionCode: string, answers: ConditionAnswer[]): boolean =>
  answers.some((answer) => answer.questionCode === questionCode && answer.skuCode === "Y");

/** One answer to each question. What was never asked counts as fine until the customer says otherwise. */
export const beginAnswers = (questions: QuestionsAndTips, earlier: ConditionAnswer[] = []) =>
  Object.keys(questions).map(
    (code) => earlier.find(({ questionCode }) => questionCode === code) ?? answered(code, true),
  );

export const flipAnswer = (answers: ConditionAnswer[], code: string): ConditionAnswer[] =>
  answers.map((answer) =>
    answer.questionCode === code ? answered(code, !isQuestionAnsweredYes(code, answers)) : answer,
  );

export const conditionOf = (answers: ConditionAnswer[]): TradeInDeviceCondition =>
  answers.every(({ skuCode }) => skuCode === "Y")
    ? TradeInDeviceCondition.GOOD_CONDITION
    : TradeInDeviceCondition.BAD_CONDITION;

export const hasTips = (questions: QuestionsAndTips): boolean =>
  Object.values(questions).some(({ tips = [] }) => tips.length > 0);

/** Some phones have questions of their own. */
export const getQuestionsAndTips = (
  labels: TradeInLabels | undefined,
  device: TradeInModelDetails | undefined,
): QuestionsAndTips =>
  [device?.conditionsQuestionsAndTips, labels?.checkDeviceQuestionsAndTips].find((sent) => !isEmpty(sent)) ??
  translate<QuestionsAndTips>("tradeInSteps.questions");
