/*
 * Draws a panel's heading and the line below it, each in a View of its own so that tests can find
 * them apart. The gap above the heading is a share of the window's present height, so it follows a
 * rotation or a resized window: at 800 points it is 800 * 0.04 = 32.
 */
import { PanelIdName } from "@quarvel/core/types";
import { pageTitle, Text } from "@quarvel/ui/design-system/text";
import { Space } from "@quarvel/ui/design-system/tokens";
import { useWindowDimensions, View } from "react-native";
import type { OnboardingPanel } from "../setup/onboardingData";
import { TITLE_TOP_MARGIN_RATIO } from "./onboardingConstants";
import { onboardingTestIds } from "./onboardingTestIds";

interface OnboardingTitleProps {
  panel: OnboardingPanel;
  titleContainerTestID?: string;
  subtitleContainerTestID?: string;
}

/**
 * A missing title or subtitle becomes an empty text, so both Views, and the test ids on them, are
 * there on every panel.
 */
export function OnboardingTitle({
  panel: { panelId, title = "", subtitle = "" },
  titleContainerTestID = onboardingTestIds.onboardingTitleContainer,
  subtitleContainerTestID = onboardingTestIds.onboardingSubtitleContainer,
}: OnboardingTitleProps) {
  const { height } = useWindowDimensions();
  const isWelcome = panelId === PanelIdName.ONBOARDING_WELCOME_PANEL;
  return (
    <>
      <View style={{ marginTop: height * TITLE_TOP_MARGIN_RATIO }} testID={titleContainerTestID}>
        <Text
          styleName={isWelcome ? "heading2XlBold" : "headingLgBold"}
          {...pageTitle}
          accessibilityRole="header"
          text={title}
        />
      </View>
      <View style={{ marginTop: Space.xs }} testID={subtitleContainerTestID}>
        <Text styleName="bodySmRegular" text={subtitle} />
      </View>
    </>
  );
}
