export type {
  Questionnaire,
  QuestionnaireAnswers,
  Recommendation,
} from "./questionnaire/questionnaireService";
export { WbbBoostersStack } from "./questionnaire/WbbBoostersStack";
export { WbbConfiguration } from "./WbbConfiguration";
