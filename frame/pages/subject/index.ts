export { choosesLine, registerLineChooser } from "./lineChoosers";
export { type PageSubject, subjectKey, subjectOf } from "./pageSubject";
