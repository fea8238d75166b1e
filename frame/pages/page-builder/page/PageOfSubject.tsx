import { useSkeletonPageSelectMany } from "@quarvel/frame/pages/page-builder/state";
import { subjectKey, subjectOf } from "@quarvel/frame/pages/subject";
import { useMemo } from "react";
import { PageBody } from "./PageBody";
import type { SkeletonPageProps } from "./SkeletonPage";

/** Asks for the account and the line that the page is about now: the screen names them, and a card may choose others. */
export function PageOfSubject({ pageParams, ...page }: SkeletonPageProps) {
  const subject = useSkeletonPageSelectMany({
    accountNumber: (state) => subjectOf(state).accountNumber,
    lineNumber: (state) => subjectOf(state).lineNumber,
  });
  const params = useMemo(() => ({ ...pageParams, ...subject }), [pageParams, subject]);
  return <PageBody key={subjectKey(subject)} {...page} pageParams={params} />;
}
