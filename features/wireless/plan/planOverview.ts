/*
 * Defines the plan's data and what the cards do with it: flatten it into rows, tell whether a row
 * leads anywhere, and follow one that does. A native page name takes precedence over a cta
 * throughout.
 */
import { followAction, type LineAction, type PageLine } from "@quarvel/features/wireless/line";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { screenFromServer } from "@quarvel/frame/navigation/screens";
import { devicePlanOverviewCardTestIds as ids } from "./testIds";

export interface PlanCta extends LineAction {
  /** A screen to open in place of `cta`. */
  nativePageName?: string;
}

export interface PlanOverviewData {
  planName?: string;
  /** Whose plan it is. */
  subtitle?: string;
  planHighlights?: string[];
  planOverviewCtas?: PlanCta[];
}

export interface PlanRow extends PlanCta {
  id: string;
  testID: string;
}

/**
 * Two highlights and one action give the ids highlight-0, highlight-1 and cta-0, so equal titles
 * never clash. id and testID stand after the spread so that fields of the same name in the data
 * can't replace them.
 */
export const convertPlanDetailsToListData = ({
  planHighlights = [],
  planOverviewCtas = [],
}: PlanOverviewData): PlanRow[] => [
  ...planHighlights.map((title, index) => ({
    id: `highlight-${index}`,
    title,
    testID: `${ids.PlanHighlight}_${index}`,
  })),
  ...planOverviewCtas.map((cta, index) => ({
    ...cta,
    id: `cta-${index}`,
    testID: `${ids.PlanCta}_${index}`,
  })),
];

export const leadsOn = ({ nativePageName, cta }: PlanCta) => Boolean(nativePageName || cta);

/**
 * followAction runs in both cases because it is given the click, but it gets no cta when a native
 * page is named; otherwise one press could lead to two places. An empty page name counts as none,
 * just as in leadsOn.
 */
export function followPlanCta({ nativePageName, cta, linkClick }: PlanCta, line: PageLine): void {
  followAction({ linkClick, cta: nativePageName ? undefined : cta }, line);
  if (nativePageName) rootNavigation.navigate(screenFromServer(nativePageName), line);
}
