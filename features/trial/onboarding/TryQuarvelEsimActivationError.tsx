/*
 * Tells that the activation failed and, where allowed, leads back to the loader, which starts the
 * activation hook afresh when it mounts. The two route flags work apart from each other: one picks
 * between button and advice, the other picks which page load is reported.
 */
import { useTrialPage } from "@quarvel/features/trial/activation";
import { TryQuarvelStackScreenName } from "@quarvel/features/trial/names";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { Page, reportClick, usePageLoad } from "@quarvel/frame/pages/plain-page";
import { MyQuarvelPictogramByName } from "@quarvel/ui/icons/ds";
import { ButtonWithStyle } from "@quarvel/ui/library/buttons/styled";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";

/** Offers another try, where one can help. */
export function TryQuarvelEsimActivationError({
  navigation,
  route,
}: ScreenProps<"TryQuarvelEsimActivationError">) {
  // This screen's params are required by its type, so they are read without a guard; opening it
  // without them would throw here.
  const { isRetryEnabled, isInstallationError } = route.params;
  // There is no placeholder: before the feed's section is there the texts are empty, yet the
  // layout and the retry choice stand.
  const page = useTrialPage("eSimDownloadErrorPage");
  const { HIGH_EMPHASIS, MEDIUM_EMPHASIS } = useColors();
  // An installation error whose own page load is missing passes undefined on, not the general one.
  usePageLoad(isInstallationError ? page?.installationErrorPageLoad : page?.analyticsPageLoad);

  // The click is reported before this screen is replaced. Going back from the loader therefore
  // skips this error page.
  function tryAgain() {
    reportClick(page?.analyticsLinkClick);
    // In this page's place, so that a second press finds no button.
    navigation.replace(TryQuarvelStackScreenName.TRYQUARVEL_ESIM_ACTIVATION_LOADER, {
      linkName: "try again",
    });
  }

  return (
    <Page>
      <View style={styles.centred}>
        <MyQuarvelPictogramByName name={page?.image} size={96} />
        <TextWithStyle
          styleName="headingXlBold"
          text={page?.title}
          accessibilityRole="header"
          customStyle={[styles.words, { color: HIGH_EMPHASIS }]}
        />
        {isRetryEnabled ? (
          <ButtonWithStyle variant="btnDefLink" text={page?.tryAgainLabel} onPress={tryAgain} />
        ) : (
          <TextWithStyle
            styleName="bodyRegular"
            text={page?.tryAgainLaterLabel}
            customStyle={[styles.words, { color: MEDIUM_EMPHASIS }]}
          />
        )}
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({
  centred: { flexGrow: 1, alignItems: "center", justifyContent: "center", gap: Spacing.M },
  words: { textAlign: "center" },
});
