/*
 * Draws a support case as a status card and reports under its own name that it was viewed. The
 * status card does the drawing and reports the click.
 */
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { SupportStackScreenName } from "@quarvel/frame/navigation/screen-names";
import { CardNames } from "@quarvel/frame/pages/skeleton-page/account-overview";
import type { TemplateCard } from "../templateCard";
import { useReportViewed } from "../useReportViewed";
import StatusCardTemplate, { type StatusCardData } from "./StatusCardTemplate";

type CaseCard = TemplateCard<StatusCardData & { caseDetails?: { caseNumber?: string } }>;

export default function CaseManagementTemplate(card: CaseCard) {
  useReportViewed(CardNames.CaseManagementTemplate);
  const caseNumber = card.data?.caseDetails?.caseNumber;
  const openCase = () => rootNavigation.navigate(SupportStackScreenName.CASE_DETAILS_SCREEN, { caseNumber });
  // The handler comes after the spread so that it replaces one in the card. The status card
  // prefers it to its info sheet, so a tap leads to the case even when info is present.
  return <StatusCardTemplate {...card} onPress={openCase} />;
}
