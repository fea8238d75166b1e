export { checkingAnswers } from "./checkingAnswers";
