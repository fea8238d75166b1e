/*
 * Draws the header's button that closes the onboarding. A press reports the click if the panel's
 * data describes one, stores that the first run is over, and opens the main page. Which panel was
 * visible decides whether the tour and the tooltips are still to be offered, and who does the
 * navigating.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { logger } from "@quarvel/core/logger";
import { PanelIdName } from "@quarvel/core/types";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { MainStackScreenName } from "@quarvel/frame/navigation/screen-names";
import { Button } from "@quarvel/ui/design-system/button";
import { useColors } from "@quarvel/ui/design-system/tokens";
import { View } from "react-native";
import type { OnboardingClose } from "../setup/onboardingData";
import { finishFirstRun, setShouldShowTakeATourScreen, setShouldShowToolTipOverlay } from "../setup/progress";
import { DISMISS_BUTTON_MARGIN_TOP } from "./onboardingConstants";
import { onboardingTestIds } from "./onboardingTestIds";
import { translate } from "./texts";

interface OnboardingDismissButtonProps {
  onboardingData: { panelId: PanelIdName; ctaClose?: OnboardingClose };
  onPress?: () => void;
}

/** Ends the first run for good. */
export function OnboardingDismissButton({ onboardingData, onPress }: OnboardingDismissButtonProps) {
  const color = useColors("colorWhite");
  const { panelId, ctaClose } = onboardingData;

  function dismiss() {
    if (ctaClose?.analyticsImpressionClick)
      AnalyticsManager.sendRNImpressionClick(ctaClose.analyticsImpressionClick);
    void finishFirstRun();
    // Judged by the panel, not by the login state: closing the greeting sets neither flag, closing
    // any other panel sets both.
    const isSignedIn = panelId === PanelIdName.ONBOARDING_POST_SIGN_IN_PANEL;
    if (!isSignedIn) {
      void setShouldShowTakeATourScreen(true);
      void setShouldShowToolTipOverlay(true);
    }
    // `onPress` is called from the greeting alone. Elsewhere, or without a callback, the button
    // replaces the screen itself. The writes above are not awaited, so a slow one does not hold up
    // the way out.
    if (isSignedIn && onPress) return onPress();
    logger.info("CTA press caught for sign-in panel show RaduzaD");
    rootNavigation.replace(MainStackScreenName.MAIN_PAGE);
  }

  return (
    <View style={{ alignItems: "center", marginTop: DISMISS_BUTTON_MARGIN_TOP }}>
      <Button
        type="text"
        variant="frameless"
        label={ctaClose?.title || translate("firstRun.skip")}
        textStyle={{ color }}
        allowFontScaling={false}
        onPress={dismiss}
        testID={onboardingTestIds.dismissButton}
      />
    </View>
  );
}
