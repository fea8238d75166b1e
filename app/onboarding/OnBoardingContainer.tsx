/*
 * Shows the first-run panels in a carousel, with a header floating over it that holds the dismiss
 * button. The panels come from the store and are filtered by the sign-in; each page then gets its
 * callbacks for moving on and for starting the tour. The carousel reports the visible page, and
 * that index tells the dismiss button which panel it closes and the back handler whether there is
 * a page to return to. Leaving replaces this screen with the main page.
 */
import { featureFlagsManager } from "@quarvel/core/flags";
import { useAppSelector } from "@quarvel/core/store";
import { PanelIdName } from "@quarvel/core/types";
import { useBackHandler } from "@quarvel/core/utils/hooks";
import { WALKTHROUGH_NATIVE_URI } from "@quarvel/features/home/flagship";
import { loginModule } from "@quarvel/frame/login/module";
import { LoginState } from "@quarvel/frame/login/types";
import { RibbonAppHeader } from "@quarvel/frame/navigation/headers/ribbon";
import { LinkType } from "@quarvel/frame/navigation/links";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { MainStackScreenName } from "@quarvel/frame/navigation/screen-names";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { Carousel, type CarouselHandle } from "@quarvel/ui/design-system/carousel";
import { useColors } from "@quarvel/ui/design-system/tokens";
import { useMemo, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { type OnboardingPanel, onboardingDataSelector } from "../setup/onboardingData";
import { finishFirstRun, setShouldShowTakeATourScreen } from "../setup/progress";
import { OnboardingDismissButton } from "./OnboardingDismissButton";
import { OnboardingPage } from "./OnboardingPage";
import {
  CAROUSEL_LEFT_OFFSET,
  CAROUSEL_RIGHT_OFFSET,
  HEADER_TOP_OFFSET,
  HEADER_Z_INDEX,
  PAGE_CONTROL_BOTTOM_OFFSET,
  PAGE_CONTROL_LEFT_PERCENT,
  PAGE_CONTROL_TRANSLATE_X,
} from "./onboardingConstants";
import { buildCarouselItemTestId, onboardingTestIds } from "./onboardingTestIds";

/** The panels that welcome a new customer, one beside the other, with the way out always in reach. */
export function OnBoardingContainer() {
  const content = useAppSelector(onboardingDataSelector)?.data;
  const isSignedIn = loginModule.useLoginState() === LoginState.LOGGED_IN;
  const backgroundColor = useColors("uiRibbonBackgroundWhite");
  const [index, setIndex] = useState(0);
  const carousel = useRef<CarouselHandle>(null);

  // Kept between renders, so that a swipe, which changes only `index`, hands the carousel the same
  // array. Filtering comes before numbering: the test ids count the pages shown, not the panels
  // received.
  const pages = useMemo(
    () =>
      (content?.panels ?? [])
        .filter((panel) => fits(panel, isSignedIn))
        .map((panel, index) => ({
          panel,
          onTakeATour: takeATour,
          // The ref is read at the press, as it is still empty while the first render builds the
          // pages.
          onNext: () => carousel.current?.goToNext(),
          testID: buildCarouselItemTestId(index),
        })),
    [content, isSignedIn],
  );
  // A sign-in can shorten the list while `index` stays: with index 3 and three pages left, page 2
  // is taken. Without pages the lookup at -1 gives undefined, and the header falls back to the
  // welcome panel.
  const panelId = pages[Math.min(index, pages.length - 1)]?.panel.panelId;

  // True tells that the press was used to go back one page. On the first page false leaves it to
  // the default handling.
  useBackHandler(() => {
    carousel.current?.goToPrevious();
    return index > 0;
  });

  return (
    <View style={[styles.screen, { backgroundColor }]}>
      <Carousel
        ref={carousel}
        containerStyle={styles.carousel}
        item={OnboardingPage}
        itemData={pages}
        onSingleItemVisible={setIndex}
        pageControlOptions={{ variation: "brand", containerStyle: styles.pageControl }}
        testID={onboardingTestIds.carousel}
      />
      <View style={styles.header} pointerEvents="box-none" testID={onboardingTestIds.ribbonAppHeader}>
        <RibbonAppHeader
          title=""
          headerLeftShown={false}
          headerRight={() => (
            <OnboardingDismissButton
              onboardingData={{
                panelId: panelId ?? PanelIdName.ONBOARDING_WELCOME_PANEL,
                ctaClose: content?.ctaClose,
              }}
              onPress={openMainPage}
            />
          )}
        />
      </View>
    </View>
  );
}

/** Signing in on the way turns the invitation to do so into a greeting. */
function fits({ panelId }: OnboardingPanel, isSignedIn: boolean): boolean {
  // Of welcome, sign-in and post-sign-in panels, a signed-out customer gets the first two, a
  // signed-in one the first and the last. Where the two stand side by side, the greeting thus
  // takes the invitation's place at the same index.
  if (panelId === PanelIdName.ONBOARDING_POST_SIGN_IN_PANEL) return isSignedIn;
  return panelId !== PanelIdName.ONBOARDING_SIGN_IN_PANEL || !isSignedIn;
}

const openMainPage = () => rootNavigation.replace(MainStackScreenName.MAIN_PAGE);

/**
 * The progress is stored without waiting for it. The main page must be opened before the link is
 * followed, as `replace` would otherwise swap out the walkthrough instead of this screen.
 */
function takeATour() {
  void finishFirstRun();
  void setShouldShowTakeATourScreen(true);
  openMainPage();
  // In the older sets of tabs a card of the home page offers the tour.
  if (!featureFlagsManager.getFeatureFlag("SVC_ENABLE_HOME_DOMAIN")) return;
  urlNavigationHandler.handleNavigate({ type: LinkType.NATIVE, url: `native://${WALKTHROUGH_NATIVE_URI}` });
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  carousel: { marginLeft: CAROUSEL_LEFT_OFFSET, marginRight: CAROUSEL_RIGHT_OFFSET },
  header: { position: "absolute", top: HEADER_TOP_OFFSET, left: 0, right: 0, zIndex: HEADER_Z_INDEX },
  pageControl: {
    position: "absolute",
    bottom: PAGE_CONTROL_BOTTOM_OFFSET,
    left: PAGE_CONTROL_LEFT_PERCENT,
    transform: [{ translateX: PAGE_CONTROL_TRANSLATE_X }],
  },
});
