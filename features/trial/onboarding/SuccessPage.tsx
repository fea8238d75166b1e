/*
 * Confirms the installation, shows the trial number and leads on to the dashboard. The words come
 * from the feed and the number from the stored activation data, so either can be absent without
 * the other.
 */
import { useTrialPage } from "@quarvel/features/trial/activation";
import { TrialNumber } from "@quarvel/features/trial/dashboard";
import { useTrialActivationData } from "@quarvel/features/trial/state";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { SharedTabsScreensStackScreenName } from "@quarvel/frame/navigation/screen-names";
import { Page, PagePlaceholder, reportClick, usePageLoad } from "@quarvel/frame/pages/plain-page";
import { Notice } from "@quarvel/ui/page-pieces";
import { TryQuarvelFooter } from "./TryQuarvelFooter";

/** The eSIM is installed: here is its number. */
export function SuccessPage() {
  const page = useTrialPage("successPage");
  // Without a number its block is left out, while the notice and the way to the dashboard remain.
  const trialNumber = useTrialActivationData()?.subscriberNumber;
  usePageLoad(page?.analyticsPageLoad);
  if (!page) return <Page children={<PagePlaceholder />} />;

  // `page` is checked again because the check above does not narrow it inside a function
  // declaration.
  function openDashboard() {
    reportClick(page?.continueCta?.analyticsLinkClick);
    rootNavigation.navigate(SharedTabsScreensStackScreenName.TRYQUARVEL_DASHBOARD);
  }

  return (
    <Page footer={<TryQuarvelFooter label={page.continueCta?.label} onNext={openDashboard} />}>
      <Notice pictogram="CheckCircle" title={page.title} description={page.subtitle}>
        {trialNumber && <TrialNumber trialNumber={trialNumber} trialNumberData={page.trialNumberData} />}
      </Notice>
    </Page>
  );
}
