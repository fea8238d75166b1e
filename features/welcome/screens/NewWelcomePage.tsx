/*
 * Puts the signed-out home page together: a greeting as list header, the server's cards beneath it
 * and the debug panel on top. One flag picks the greeting, and the stored trial picks the card
 * shown when the server's cards fail or are empty. The greeting calls letCardsEnter when the cards
 * may start to move.
 */
import {
  AnalyticsManager,
  FlowCodeValues,
  getFriendlyName,
  getPageUrl,
  LineOfBusinessValues,
  PageFunctionCategoryName,
  PageName,
  useReportPageOnFocus,
} from "@quarvel/core/analytics";
import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { getAppDispatch } from "@quarvel/core/store";
import { useTrialActivationData } from "@quarvel/features/trial/state";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { MainStackScreenName } from "@quarvel/frame/navigation/screen-names";
import { lazyComponent, lazyScreen } from "@quarvel/frame/navigation/screen-registry";
import { SkeletonPage } from "@quarvel/frame/pages/skeleton-page/page";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { View } from "react-native";
import { setNewWelcomePageAnimationSync } from "../state";
import { DebugMenu } from "./DebugMenu";
import { newWelcomeTestIds } from "./testIds";
import { WelcomeUpScreenZidarudu } from "./WelcomeUpScreenZidarudu";

const HOME_UNAUTHENTICATED_SKELETON_ID = "home-unauth-skeleton";

// Every visitor's start pays for what this page imports.
const WelcomeUpScreen = lazyScreen(() => import("../older/WelcomeUpScreen"));
/**
 * Only one of these two cards is rendered at a time, so each has an import of its own.
 */
const HomeUnauthEmptyState = lazyComponent(() => import("../cards/HomeUnauthEmptyState"));
const TryQuarvelEnrolledCard = lazyComponent(() => import("../cards/TryQuarvelEnrolledCard"));

/**
 * Defined once outside the page because both greetings list it as an effect dependency; a new
 * function per render would restart their effects. The void matters too: the newer greeting hands
 * it to useEffect, which would take a returned value for a cleanup.
 */
const letCardsEnter = () => void getAppDispatch()(setNewWelcomePageAnimationSync(true));

export function NewWelcomePage() {
  const { uiRibbonBackgroundGray } = useColors();
  const isNewest = useFeatureFlagEnabled("SVC_ENABLE_HOME_DOMAIN");
  // Trial data without a ban counts as not enrolled, just like no data.
  const isEnrolled = Boolean(useTrialActivationData()?.ban);
  useReportPageOnFocus(reportPage, []);

  const Greeting = isNewest ? WelcomeUpScreenZidarudu : WelcomeUpScreen;
  // The sign-in above is what matters here: without the server's cards the page offers the trial by itself.
  const ownCard = isEnrolled ? <TryQuarvelEnrolledCard /> : <HomeUnauthEmptyState />;
  return (
    <View testID={newWelcomeTestIds.wrapper} style={{ flex: 1, backgroundColor: uiRibbonBackgroundGray }}>
      <SkeletonPage
        pageName="welcome"
        skeletonId={HOME_UNAUTHENTICATED_SKELETON_ID}
        shouldUseGetSkeletonV2
        redirectToMainPage={() => rootNavigation.navigate(MainStackScreenName.MAIN_PAGE)}
        ListHeaderComponent={<Greeting onCardsEnter={letCardsEnter} />}
        errorPage={ownCard}
        emptyPage={ownCard}
        sectionListProps={{ contentContainerStyle: { paddingBottom: Space.lg } }}
      />
      <DebugMenu />
    </View>
  );
}

/**
 * Reads nothing from the component, which is why the empty dependency list above is enough.
 */
function reportPage() {
  AnalyticsManager.sendRNPageLoad({
    friendlyPageName: getFriendlyName(PageName.HOME_PAGE),
    locationUrl: getPageUrl(PageName.HOME_PAGE),
    pageFunction: PageFunctionCategoryName.SERVICE,
    flowCode: FlowCodeValues.CASPERY,
    lineOfBusiness: LineOfBusinessValues.GENERAL,
  });
}
