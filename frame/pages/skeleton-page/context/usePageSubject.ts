import type { SkeletonCardEntry } from "@quarvel/core/types";
import { choosesLine, type PageSubject, subjectOf } from "@quarvel/frame/pages/subject";
import { useSkeletonMultiSelector } from "./hooks";

/**
 * The account and the line that the page is about now: the screen names them, and a card may choose others.
 * For a card that chooses the line, they stay those that the page was opened for.
 */
export const usePageSubject = (card?: SkeletonCardEntry): PageSubject =>
  useSkeletonMultiSelector((state) => subjectOf(choosesLine(card?.name) ? state.openedFor : state));
