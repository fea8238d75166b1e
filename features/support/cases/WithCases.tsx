/*
 * Gives screens the stored case list, or one case from it, through a render function, and fills in
 * with a placeholder, an error with a retry, or a notice when there is nothing to give.
 * useCaseList starts a fetch that writes to the store, and the selectors bring the result back. A
 * list from an earlier fetch therefore shows at once while a newer one loads.
 */
import { useAfterReturn, useAppDispatch, useAppSelector } from "@quarvel/core/store";
import { selectAccountInfo } from "@quarvel/features/home-network/household";
import {
  BoxesPlaceholder,
  fetchSuppportCaseList,
  newCaseNumbers,
} from "@quarvel/features/support/case-service";
import {
  type SupportCase,
  selectSupportCaseList,
  selectSupportCaseListError,
} from "@quarvel/features/support/state";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { SupportStackScreenName } from "@quarvel/frame/navigation/screen-names";
import { Page } from "@quarvel/frame/pages/plain-page";
import { PageError } from "@quarvel/frame/pages/skeleton-page/page";
import { Button } from "@quarvel/ui/design-system/button";
import { Notice } from "@quarvel/ui/page-pieces";
import { type ReactNode, useCallback, useEffect, useMemo, useState } from "react";
import { type CaseWords, caseWords, text } from "./texts";

/** Fetches the list when a screen opens, and after an absence. What is stored shows meanwhile. */
function useCaseList() {
  const dispatch = useAppDispatch();
  const answer = useAppSelector(selectSupportCaseList);
  const hasFailed = !!useAppSelector(selectSupportCaseListError);
  // True from the first render, before the effect has started the fetch; otherwise the error page
  // would flash up first.
  const [isLoading, setIsLoading] = useState(true);
  const load = useCallback(async () => {
    setIsLoading(true);
    // The outcome isn't read here: it arrives through the store, as a list or as the error flag.
    await dispatch(fetchSuppportCaseList());
    setIsLoading(false);
  }, [dispatch]);
  // The void keeps the promise from being returned to React, which expects a cleanup function or
  // nothing.
  useEffect(() => void load(), [load]);
  useAfterReturn(load);
  return { answer, isLoading, hasFailed, load };
}

const NotThere = ({ isLoading, load }: ReturnType<typeof useCaseList>) => (
  <Page>
    {isLoading ? (
      <BoxesPlaceholder boxes={3} boxHeight={112} />
    ) : (
      <PageError title={text("cases.notLoaded")} onRetry={load} />
    )}
  </Page>
);

export function WithCases({ children }: { children: (cases: SupportCase[]) => ReactNode }) {
  const list = useCaseList();
  // A list at hand is shown during loading and after a failed refresh alike.
  return list.answer?.caseList ? children(list.answer.caseList) : <NotThere {...list} />;
}

interface WithCaseProps {
  caseNumber: string | undefined;
  children: (supportCase: CaseWithBan, words: CaseWords) => ReactNode;
}

/** A case that names no account is about the one that is chosen on the support pages. */
export type CaseWithBan = SupportCase & { ban: string };

export function WithCase({ caseNumber, children }: WithCaseProps) {
  const list = useCaseList();
  const { accountBan } = useAppSelector(selectAccountInfo);
  const words = useMemo(() => caseWords(list.answer), [list.answer]);
  const found = list.answer?.caseList?.find((each) => each.caseNumber === caseNumber);
  // Tells a case opened since the sign-in, which the list may not hold yet, from a number that is
  // simply not there. Each gets its own notice below.
  const isNew = newCaseNumbers.useValue().some((each) => each === caseNumber);
  if (found) return children({ ...found, ban: found.ban || accountBan }, words);
  // That a case is absent means something only after a fetch has ended without failure. Until then
  // the placeholder or the retry page shows.
  if (list.isLoading || list.hasFailed) return <NotThere {...list} />;
  return (
    <Page>
      {isNew ? (
        <Notice pictogram="Clock" title={text("cases.coming")} description={text("cases.comingText")} />
      ) : (
        <Notice pictogram="Search" title={text("cases.unknown")} description={text("cases.unknownText")} />
      )}
      <Button
        label={text("cases.seeCases")}
        onPress={() => rootNavigation.navigate(SupportStackScreenName.CASE_LIST_SCREEN)}
      />
    </Page>
  );
}
