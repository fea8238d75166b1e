export { type PageSubject, subjectKey, subjectOf } from "./pageSubject";
