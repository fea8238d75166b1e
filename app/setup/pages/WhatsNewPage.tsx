/*
 * Presents the news as the last page of the first run, with one button that leads on. Appearing is
 * recorded once by an effect, apart from the press, which is reported before the page is left.
 */
import { Button } from "@quarvel/ui/design-system/button";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { SetupFlowScreenName } from "../names";
import { goToNextScreen } from "../nextScreen";
import { setShowWhatsNewScreen } from "../progress";
import { translate } from "../texts";
import { whatsNewModel } from "./pageModels";
import type { SetupPageScreenProps } from "./pageProps";
import { sendLinkClickAnalytics } from "./setupAnalytics";
import { TitleWithMainImage } from "./TitleWithMainImage";
import { usePageView } from "./usePageView";

/** Shows once what has changed. */
export function WhatsNewPage({ navigation }: SetupPageScreenProps) {
  const backgroundColor = useColors("uiRibbonBackgroundWhite");
  const { top, bottom } = useSafeAreaInsets();
  const getStarted = translate("whatsNew.getStarted");
  usePageView(whatsNewModel);
  // Recorded on appearing, so an app closed before the press has recorded it too. The void
  // matters: React takes what an effect returns for its cleanup, and a promise is none.
  useEffect(() => void setShowWhatsNewScreen(), []);

  return (
    <View style={[styles.page, { backgroundColor, paddingTop: top + Space.lg, paddingBottom: bottom }]}>
      <TitleWithMainImage title={translate("whatsNew.title")} message={translate("whatsNew.message")} />
      <View style={styles.foot}>
        <Button
          label={getStarted}
          testID="signInButton"
          onPress={() => {
            sendLinkClickAnalytics(getStarted, whatsNewModel());
            // This page has index 4 in PAGES, so the search starts at 5 and finds nothing: the
            // first run is finished and the main page opens.
            void goToNextScreen(navigation, SetupFlowScreenName.WHATS_NEW);
          }}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  foot: { padding: Space.lg },
});
