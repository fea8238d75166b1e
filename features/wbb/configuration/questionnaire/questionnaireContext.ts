import { createContext, useContext } from "react";
import type { Question, QuestionnaireAnswers, QuestionnaireLabels } from "./questionnaireService";

interface QuestionnaireVisit {
  questions: Question[];
  labels?: QuestionnaireLabels;
  earlierFailures: number;
  /** Filled as the customer goes on, and corrected after a step back. */
  answers: QuestionnaireAnswers["answers"];
}

export const QuestionnaireContext = createContext<QuestionnaireVisit>({
  questions: [],
  earlierFailures: 0,
  answers: {},
});

export const useQuestionnaire = () => useContext(QuestionnaireContext);
