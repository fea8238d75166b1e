/*
 * Presents the trial's facts and chooses where the button leads. Until the page's texts are there
 * a placeholder stands in, and that return comes after the hooks so that their order stays the
 * same between renders.
 */
import { hasRegistered, useTrialPage } from "@quarvel/features/trial/activation";
import { TryQuarvelStackScreenName as Screen } from "@quarvel/features/trial/names";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { Page, PagePlaceholder, reportClick, usePageLoad } from "@quarvel/frame/pages/plain-page";
import { CarouselCard } from "./CarouselCard";
import { TryQuarvelFooter } from "./TryQuarvelFooter";

/** What the trial is, and the way into it. Whoever has registered goes on with the installation. */
export function StartTrial({ route }: ScreenProps<"TryQuarvelStartTrial">) {
  const page = useTrialPage("startTrialPage");
  usePageLoad(page?.analyticsPageLoad);
  if (!page) return <Page children={<PagePlaceholder />} />;

  // The registration is looked up at the press, not at render. Somebody registered goes to the
  // tutorial, but with `registersAgain` set goes to the eligibility check like a newcomer.
  function start() {
    reportClick(page?.continueCta?.analyticsLinkClick);
    const goesOn = hasRegistered() && !route.params?.registersAgain;
    rootNavigation.navigate(goesOn ? Screen.TRYQUARVEL_TUTORIAL : Screen.TRYQUARVEL_CHECK_ELIGIBILITY);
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
