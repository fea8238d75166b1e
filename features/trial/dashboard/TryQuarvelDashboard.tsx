/*
 * Draws the dashboard of an installed trial from a page that the back end describes. The trial's
 * headers are read first, and the page is mounted only once they are there, so that its requests
 * can carry them. A feature flag then chooses which of two page engines draws the same page name.
 */
import { TRIAL_DASHBOARD_PAGE } from "@quarvel/features/trial/names";
import { getTrialData, isTryQuarvelV2Enabled } from "@quarvel/features/trial/state";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { MainStackScreenName } from "@quarvel/frame/navigation/screen-names";
import { SkeletonPage as PageTree } from "@quarvel/frame/pages/page-builder/page";
import { SkeletonPage } from "@quarvel/frame/pages/skeleton-page/page";
import { useColors } from "@quarvel/ui/design-system/tokens";
import { useEffect, useState } from "react";
import { View } from "react-native";
import { text } from "./texts";

/** All about a trial that is installed. */
export function TryQuarvelDashboard() {
  const { uiRibbonBackgroundGray: backgroundColor } = useColors();
  const headers = useTrialHeaders();
  // Until the headers arrive only the background shows. An empty object counts as arrived,
  // undefined does not.
  return <View style={{ flex: 1, backgroundColor }}>{headers && <Dashboard pageHeaders={headers} />}</View>;
}

function Dashboard({ pageHeaders }: { pageHeaders: Record<string, string> }) {
  if (isTryQuarvelV2Enabled()) {
    return (
      <PageTree
        pageName={TRIAL_DASHBOARD_PAGE}
        pageHeaders={pageHeaders}
        errorTitle={text("trialCards.notLoaded")}
        screenBackgroundColor="uiRibbonBackgroundGray"
      />
    );
  }
  // The older engine takes the headers twice, for the page and for its cards.
  return (
    <SkeletonPage
      pageName={TRIAL_DASHBOARD_PAGE}
      skeletonId={TRIAL_DASHBOARD_PAGE}
      shouldUseGetSkeletonV2
      pageHeaders={pageHeaders}
      cardsHeaders={pageHeaders}
      redirectToMainPage={() => rootNavigation.navigate(MainStackScreenName.MAIN_PAGE)}
    />
  );
}

/** By these the back end finds the trial, whoever is signed in. */
function useTrialHeaders() {
  // Undefined means not read yet, which differs from a trial that has no headers.
  const [headers, setHeaders] = useState<Record<string, string>>();
  useEffect(() => {
    // Runs once per mount. Falling back to an empty object lets the page appear even when the
    // trial has no headers.
    void getTrialData().then((trial) => setHeaders(trial.headers ?? {}));
  }, []);
  return headers;
}
