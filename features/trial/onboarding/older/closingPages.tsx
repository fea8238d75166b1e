/*
 * Holds the two last pages of the older flow: one that waits while the eSIM is installed, and one
 * that shows success. The first starts the installation through useEsimActivation, which resets
 * the navigation to the success screen or replaces the loader with the error screen. The second
 * reads the new number from the activation data and leads on to the dashboard.
 */
import { useTrialPage } from "@quarvel/features/trial/activation";
import { OlderTrialNumber } from "@quarvel/features/trial/dashboard";
import { useTrialActivationData } from "@quarvel/features/trial/state";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { SharedTabsScreensStackScreenName } from "@quarvel/frame/navigation/screen-names";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { Page, usePageLoad } from "@quarvel/frame/pages/plain-page";
import { LoadingSpinner } from "@quarvel/ui/library/loading-spinner";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";
import { useEsimActivation } from "../useEsimActivation";
import { OlderPage } from "./OlderPage";

/** While the phone installs the eSIM. */
export function OlderEsimActivationLoader(screen: ScreenProps<"TryQuarvelEsimActivationLoader">) {
  const page = useTrialPage("eSimActivationLoaderPage");
  const { HIGH_EMPHASIS, MEDIUM_EMPHASIS } = useColors();
  // Starts the installation from an effect on mounting, whether or not the page's words have
  // loaded. Once this screen is unmounted, the result no longer navigates.
  useEsimActivation(screen);
  usePageLoad(page?.analyticsPageLoad);
  // No placeholder is returned for a missing page, so the spinner shows even before the title and
  // subtitle are there.
  return (
    <Page>
      <View accessibilityLiveRegion="polite" style={styles.centred}>
        <View>
          <LoadingSpinner />
        </View>
        <TextWithStyle
          styleName="headingXlBold"
          text={page?.title}
          accessibilityRole="header"
          customStyle={[styles.words, { color: HIGH_EMPHASIS }]}
        />
        <TextWithStyle
          styleName="bodyRegular"
          text={page?.subtitle}
          customStyle={[styles.words, { color: MEDIUM_EMPHASIS }]}
        />
      </View>
    </Page>
  );
}

/**
 * The number appears only when both the page and the subscriber number are known; without the
 * number, the page and its way on still work.
 */
export function OlderSuccessPage() {
  const page = useTrialPage("successPage");
  const trialNumber = useTrialActivationData()?.subscriberNumber;
  return (
    <OlderPage
      page={page}
      pictogram="CheckCircle"
      onNext={() => rootNavigation.navigate(SharedTabsScreensStackScreenName.TRYQUARVEL_DASHBOARD)}
    >
      {page && trialNumber && (
        <OlderTrialNumber trialNumber={trialNumber} trialNumberData={page.trialNumberData} />
      )}
    </OlderPage>
  );
}

const styles = StyleSheet.create({
  centred: { flexGrow: 1, alignItems: "center", justifyContent: "center", gap: Spacing.M },
  words: { textAlign: "center" },
});
