/*
 * Fetches the questions and sends the answers for a recommendation, both over the same route.
 * Callers get a pair of error and result instead of an exception to catch.
 */
import { API_EXPERIENCE, QUERY_API_ROUTES } from "@quarvel/core/config/routes";
import { ask, RequestMethod } from "@quarvel/core/network";

export interface Answer {
  id: string;
  value: string;
  /**
   * Decides the place in the list, whatever order the answers arrive in.
   */
  displayOrder: number;
}

export interface Question {
  id: string;
  title: string;
  subtitle?: string;
  answers: Answer[];
}

export interface QuestionnaireLabels {
  errorTitle?: string;
  errorContent?: string;
  /** Said once it has failed for the third time. */
  errorTitleEscalated?: string;
  errorContentEscalated?: string;
}

export interface Questionnaire {
  questions: Question[];
  labels?: QuestionnaireLabels;
}

/** The chosen answers, by their questions. */
export interface QuestionnaireAnswers {
  answers: Record<string, string>;
}

export interface Recommendation {
  isBoosterRecommended: boolean;
}

const route = API_EXPERIENCE + QUERY_API_ROUTES.WBB.questionnaire;

/**
 * The last argument looks for the number of questions, which is 0 or undefined where there are
 * none to ask.
 */
export const getQuestionnaire = () =>
  ask<Questionnaire>(route, undefined, ({ questions }) => questions?.length);

/**
 * Answers go out as question id to answer id, not as the words shown.
 */
export const getRecommendation = (answers: QuestionnaireAnswers["answers"]) =>
  ask<Recommendation>(
    route,
    { requestMethod: RequestMethod.POST, bodyParams: { answers }, retryCount: 1 },
    "isBoosterRecommended",
  );
