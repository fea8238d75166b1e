import { type PageSubject, subjectOf } from "@quarvel/frame/pages/subject";
import { useSkeletonMultiSelector } from "./hooks";

/** The account and the line that the page is about now: the screen names them, and a card may choose others. */
export const usePageSubject = (): PageSubject => useSkeletonMultiSelector(subjectOf);
