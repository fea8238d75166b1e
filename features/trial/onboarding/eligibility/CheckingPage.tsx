/*
 * Shows a spinner above a centred title and subtitle, in a live region so that changed words are
 * read out politely. TryQuarvelEligibility returns it both while eSIM support is unknown and while
 * the words of the page to follow are missing.
 */
import { useTrialPage } from "@quarvel/features/trial/activation";
import { Page } from "@quarvel/frame/pages/plain-page";
import { LoadingIndicator } from "@quarvel/ui/design-system/animation";
import { Space } from "@quarvel/ui/design-system/tokens";
import { Words } from "@quarvel/ui/page-pieces";
import { StyleSheet, View } from "react-native";

/** While the phone is asked. */
export function CheckingPage() {
  // Nothing waits for these words: while they are undefined, the spinner shows without them.
  const page = useTrialPage("checkEligibilityLoaderPage");
  return (
    <Page>
      <View accessibilityLiveRegion="polite" style={styles.centred}>
        <LoadingIndicator size={64} />
        <Words isTitle isCentered styleName="headingLgBold" text={page?.title} />
        <Words isCentered styleName="bodyBaseRegular" color="textBodySubtle" text={page?.subtitle} />
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({
  centred: { flexGrow: 1, alignItems: "center", justifyContent: "center", gap: Space.sm },
});
