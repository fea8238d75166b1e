/*
 * Shows a spinner with the feed's words while `useEsimActivation` does the work. That hook gets
 * the whole screen, so the `linkName` given by a retry reaches it too.
 */
import { useTrialPage } from "@quarvel/features/trial/activation";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { Page, usePageLoad } from "@quarvel/frame/pages/plain-page";
import { LoadingIndicator } from "@quarvel/ui/design-system/animation";
import { Space } from "@quarvel/ui/design-system/tokens";
import { Words } from "@quarvel/ui/page-pieces";
import { StyleSheet, View } from "react-native";
import { useEsimActivation } from "./useEsimActivation";

/** While the phone installs the eSIM. */
export function EsimActivationLoader(screen: ScreenProps<"TryQuarvelEsimActivationLoader">) {
  // May be undefined. The spinner is shown all the same and the words are left empty, so the
  // activation hook does not depend on the page's texts having arrived.
  const page = useTrialPage("eSimActivationLoaderPage");
  useEsimActivation(screen);
  usePageLoad(page?.analyticsPageLoad);
  return (
    <Page>
      <View accessibilityLiveRegion="polite" style={styles.centred}>
        <LoadingIndicator size={96} />
        <Words isTitle isCentered styleName="headingLgBold" text={page?.title} />
        <Words isCentered styleName="bodyBaseRegular" color="textBodySubtle" text={page?.subtitle} />
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({
  centred: { flexGrow: 1, alignItems: "center", justifyContent: "center", gap: Space.sm },
});
