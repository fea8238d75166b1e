/** The account and the line that a page is about. They go along with every request for its cards. */
export interface PageSubject {
  accountNumber?: string;
  lineNumber?: string;
}

/** Picks them out of what a page's cards share. Screens give an empty text for one that they lack. */
export function subjectOf(shared: Record<string, unknown> | undefined): PageSubject {
  const { accountNumber, lineNumber } = shared ?? {};
  return {
    ...(!!accountNumber && { accountNumber: String(accountNumber) }),
    ...(!!lineNumber && { lineNumber: String(lineNumber) }),
  };
}

/** As a component's key: nothing that it remembers of one line is left for the next. */
export const subjectKey = ({ accountNumber = "", lineNumber = "" }: PageSubject): string =>
  `${accountNumber}/${lineNumber}`;
