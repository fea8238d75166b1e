export { checkingAnswers } from "./checkingAnswers";
export { withoutNulls } from "./withoutNulls";
