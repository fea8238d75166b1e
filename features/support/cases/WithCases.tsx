import { useAppDispatch, useAppSelector } from "@quarvel/core/store";
import { BoxesPlaceholder, fetchSuppportCaseList } from "@quarvel/features/support/case-service";
import {
  type CaseListAnswer,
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
import { type ReactNode, useCallback, useEffect, useState } from "react";
import { text } from "./texts";

/** Fetches the list when a screen opens. What is stored shows meanwhile. */
function useCaseList() {
  const dispatch = useAppDispatch();
  const answer = useAppSelector(selectSupportCaseList);
  const hasFailed = !!useAppSelector(selectSupportCaseListError);
  const [isLoading, setIsLoading] = useState(true);
  const load = useCallback(async () => {
    setIsLoading(true);
    await dispatch(fetchSuppportCaseList());
    setIsLoading(false);
  }, [dispatch]);
  useEffect(() => void load(), [load]);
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
  return list.answer?.caseList ? children(list.answer.caseList) : <NotThere {...list} />;
}

interface WithCaseProps {
  caseNumber: string | undefined;
  children: (supportCase: SupportCase, answer: CaseListAnswer) => ReactNode;
}

export function WithCase({ caseNumber, children }: WithCaseProps) {
  const list = useCaseList();
  const found = list.answer?.caseList?.find((each) => each.caseNumber === caseNumber);
  if (list.answer && found) return children(found, list.answer);
  if (list.isLoading || list.hasFailed) return <NotThere {...list} />;
  return (
    <Page>
      <Notice pictogram="Search" title={text("cases.unknown")} description={text("cases.unknownText")} />
      <Button
        label={text("cases.seeCases")}
        onPress={() => rootNavigation.navigate(SupportStackScreenName.CASE_LIST_SCREEN)}
      />
    </Page>
  );
}
