import { useTrialPage } from "@quarvel/features/trial/activation";
import { TryQuarvelStackScreenName } from "@quarvel/features/trial/names";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { Page, PagePlaceholder, reportClick, usePageLoad } from "@quarvel/frame/pages/plain-page";
import { CarouselCard } from "./CarouselCard";
import { TryQuarvelFooter } from "./TryQuarvelFooter";

/** What the trial is, and the way into it. */
export function StartTrial() {
  const page = useTrialPage("startTrialPage");
  usePageLoad(page?.analyticsPageLoad);
  if (!page) return <Page children={<PagePlaceholder />} />;

  function start() {
    reportClick(page?.continueCta?.analyticsLinkClick);
    rootNavigation.navigate(TryQuarvelStackScreenName.TRYQUARVEL_CHECK_ELIGIBILITY);
  }

  return (
    <Page
      isFullWidth
      topColor="surfaceActive"
      footer={<TryQuarvelFooter label={page.continueCta?.label} onNext={start} hasDisclaimer />}
    >
      <CarouselCard title={page.title} items={page.facts} />
    </Page>
  );
}
