import type { SurveyRecord } from "@quarvel/features/chat/wire";
import { en } from "../texts.en";

/** A rating of 0 was not given. */
export interface SurveyAnswers {
  satisfaction: number;
  ease: number;
  solved?: boolean;
  recommend: number;
}

export const isComplete = ({ satisfaction, ease }: SurveyAnswers) => satisfaction > 0 && ease > 0;

/** The reports know the questions by their English words. */
export function surveyRecord({ satisfaction, ease, solved, recommend }: SurveyAnswers): SurveyRecord {
  const questions = en.chatPage.survey;
  return {
    surveyResponse: [
      { SurveyQuestion1: questions.satisfaction, Rating: satisfaction },
      { SurveyQuestion2: questions.ease, Rating: ease },
      { SurveyQuestion3: questions.solved, Rating: solved ? "Yes" : "No" },
      { SurveyQuestion4: questions.recommend, Rating: recommend },
    ],
    surveyStatus: "Taken",
    surveyType: "VA_POST_CHAT_SURVEY",
  };
}
