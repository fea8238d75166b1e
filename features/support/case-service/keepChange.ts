import { keepConfirmed } from "@quarvel/core/sending";
import { sessionValue } from "@quarvel/core/session";
import { getAppDispatch } from "@quarvel/core/store";
import type { CaseListAnswer, SupportCase } from "@quarvel/features/support/state";
import { fetchSuppportCaseList } from "./caseList";
import { CASES } from "./caseService";

// The list may tell for a while of the cases as they were.

const readAgain = () => getAppDispatch()(fetchSuppportCaseList());

/** The numbers of those that were opened since the sign-in. */
export const newCaseNumbers = sessionValue<string[]>(() => []);

export function keepNewCase(caseNumber: string): void {
  newCaseNumbers.value = [...newCaseNumbers.value, caseNumber];
  void keepConfirmed<CaseListAnswer>({
    thing: `case ${caseNumber}`,
    reading: CASES,
    isMade: ({ caseList }) => caseList?.some((each) => each.caseNumber === caseNumber),
    // Only the carrier can tell what stands in it. Its page says that it is on its way.
    lay: (answer) => answer,
    askAgain: readAgain,
  });
}

interface CaseChange {
  caseNumber: string;
  /** As in the change's name. */
  thing: string;
  isMade(now: SupportCase): boolean | undefined;
  lay(details: SupportCase["caseDetails"]): SupportCase["caseDetails"];
}

export function keepInCase({ caseNumber, thing, isMade, lay }: CaseChange): void {
  const isIt = (each: SupportCase) => each.caseNumber === caseNumber;
  void keepConfirmed<CaseListAnswer>({
    thing,
    reading: CASES,
    isMade({ caseList }) {
      const now = caseList?.find(isIt);
      return !now || isMade(now);
    },
    lay: ({ caseList, ...answer }) => ({
      ...answer,
      caseList: caseList?.map((each) =>
        isIt(each) && !isMade(each) ? { ...each, caseDetails: lay(each.caseDetails) } : each,
      ),
    }),
    askAgain: readAgain,
  });
}
