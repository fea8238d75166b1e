/*
 * Shows the dynamic home: a SkeletonPage for the feed, with a background, a strip under the header
 * and stops for the tour around it. One flag decides on the dark background, and with it the
 * status bar signs, the strip's colour and what the cards are told through contextParams. A second
 * flag lets the home animation state go from Enabled to Completed after a short time. SkeletonPage
 * also gets what to show instead of the feed, for an error and for an empty page.
 */
import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { logSync } from "@quarvel/core/logger";
import { HomeAnimationState, setHomeAnimationState } from "@quarvel/core/utils/hooks";
import { getGeneratedTestID } from "@quarvel/core/utils/pure";
import { EmptyHome } from "@quarvel/features/home/empty-home";
import { kobrixService } from "@quarvel/frame/login/line-number";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { MainStackScreenName } from "@quarvel/frame/navigation/screen-names";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { useAppBottomTabBarHeight } from "@quarvel/frame/navigation/tab-bar";
import { Pages } from "@quarvel/frame/pages/card-factory/names";
import { handleFeedError, PageError, SkeletonPage } from "@quarvel/frame/pages/skeleton-page/page";
import { HomeEmbraceBgMainViewTestId } from "@quarvel/frame/pages/skeleton-page/wrapper";
import { StatusBarSigns } from "@quarvel/ui/design-system/status-bar";
import { BgAnimation } from "@quarvel/ui/library/motion";
import { BorderRadius, Durations, getStylesWithColorsHook, Spacing } from "@quarvel/ui/theme";
import { useIsFocused } from "@react-navigation/native";
import { useEffect, useState } from "react";
import { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { HEADER_HEIGHT } from "./dynamicHomeOptions";
import { DYNAMIC_HOME_SKELETON_ID } from "./names";
import { TourStop } from "./TourStop";
import type { Greeting } from "./welcome/greetings";

const DynamicHomeTestIds = { backgroundLottie: getGeneratedTestID("backgroundLottie", "DynamicHome") };
/**
 * Kept outside the component, so that the list gets the same object on each render.
 */
const LIST_SETTINGS = { initialNumToRender: 10, windowSize: 20 };

/**
 * Serves both the page and its error handler, and keeps one identity across renders.
 */
const redirectToMainPage = () => rootNavigation.navigate(MainStackScreenName.MAIN_PAGE);

export function DynamicHome({ route }: ScreenProps<"DynamicHome">) {
  const styles = useStyles();
  const tabBarHeight = useAppBottomTabBarHeight();
  const { top } = useSafeAreaInsets();
  const hasDarkBackground = useFeatureFlagEnabled("SVC_DYNAMIC_HOME_BACKGROUND");
  // One Set for as long as the page is mounted, shared with the cards through contextParams.
  // Changing its contents does not render anything by itself.
  const [welcomeMessagesData] = useState(() => new Set<Greeting>());
  // While another screen is in front, this page renders no status bar signs and so does not set
  // them for that screen.
  const isFocused = useIsFocused();
  // void drops the return value, which React would otherwise take for a cleanup function.
  useEffect(() => void logSync("Dynamic Home Render"), []);
  useBarsSlidingIn();

  return (
    <View style={styles.page} testID={HomeEmbraceBgMainViewTestId}>
      {isFocused && <StatusBarSigns isOnDark={hasDarkBackground} />}
      <BgAnimation isEnabled={hasDarkBackground} skipIntro testId={DynamicHomeTestIds.backgroundLottie} />
      {/* The cards scroll out of sight below the header: its white buttons would vanish on them. */}
      <View style={[styles.underHeader, !hasDarkBackground && styles.solid, { height: top + HEADER_HEIGHT }]}>
        <TourStop at="headerButtons" style={styles.headerButtons} />
      </View>
      <SkeletonPage
        pageName={Pages.DYNAMIC_HOME}
        skeletonId={DYNAMIC_HOME_SKELETON_ID}
        shouldUseGetSkeletonV2
        shouldUseGetCardsV2
        sectionListProps={LIST_SETTINGS}
        originator={route.params?.originatingLink}
        contextParams={{ hasDarkBackground, welcomeMessagesData, ctn: kobrixService.ctn }}
        errorPage={<DynamicHomeErrorHandler />}
        emptyPage={
          <View style={styles.instead}>
            <EmptyHome />
          </View>
        }
        redirectToMainPage={redirectToMainPage}
      />
      <TourStop at="tabs" style={[styles.tabs, { height: tabBarHeight }]} />
    </View>
  );
}

/** The greeting has the screen to itself for a moment. */
function useBarsSlidingIn() {
  const isAnimated = useFeatureFlagEnabled("SVC_DYNAMIC_HOME_ANIMATION");
  useEffect(() => {
    // With the flag off, the shared animation state is left as it is.
    if (!isAnimated) return;
    const complete = () => setHomeAnimationState(HomeAnimationState.Completed);
    setHomeAnimationState(HomeAnimationState.Enabled);
    const timer = setTimeout(complete, Durations.M);
    // Unmounting early, or the flag going off, cancels the timer but still completes, so that the
    // shared state does not stay at Enabled.
    return () => {
      clearTimeout(timer);
      complete();
    };
  }, [isAnimated]);
}

/** There is no other page to go to, so it offers another try. */
function DynamicHomeErrorHandler() {
  const styles = useStyles();
  // Runs on mount and not on later renders, so one failure is handled once for each time this page
  // appears.
  useEffect(() => handleFeedError(redirectToMainPage), []);
  return (
    <View style={styles.instead}>
      <PageError />
    </View>
  );
}

/**
 * tabs lies over the bottom of the page and ignores touches, so that what is below it can still be
 * pressed. The strip aligns headerButtons to its lower right corner.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  page: { flex: 1, backgroundColor: colors.BACKGROUND },
  underHeader: { alignItems: "flex-end", justifyContent: "flex-end" },
  solid: { backgroundColor: colors.ALWAYS_COBALT },
  headerButtons: { width: Spacing["7XL"] },
  tabs: { position: "absolute", left: 0, right: 0, bottom: 0, pointerEvents: "none" },
  // The page's own ground may be dark and moving.
  instead: { margin: Spacing.L, borderRadius: BorderRadius.L, backgroundColor: colors.FLOATING_CARD },
}));
