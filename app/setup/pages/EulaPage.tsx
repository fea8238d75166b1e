import { WebView } from "@quarvel/platform/web-view";
import { Button } from "@quarvel/ui/design-system/button";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { useMemo } from "react";
import { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { SetupFlowScreenName } from "../names";
import { goToNextScreen } from "../nextScreen";
import { eulaModel } from "./pageModels";
import type { SetupPageScreenProps } from "./pageProps";
import { sendEulaActionEventAnalytics } from "./setupAnalytics";
import { testIds } from "./testIds";
import { usePageView } from "./usePageView";
import { getUserAgreementTemplate } from "./userAgreement";

const ACCEPTED = "myQuarvel_Native_EULA_Accept_Submit";

/** Nobody uses the app without having agreed to its licence. */
export function EulaPage({ navigation }: SetupPageScreenProps) {
  const [ground, text, link] = useColors("uiRibbonBackgroundWhite", "textBody", "textLink");
  const { source, headerText, acceptButton } = useMemo(
    () => getUserAgreementTemplate(ground, text, link),
    [ground, text, link],
  );
  const { top, bottom } = useSafeAreaInsets();
  const styles = useStyles();
  usePageView(eulaModel);

  const accept = () => {
    sendEulaActionEventAnalytics(ACCEPTED, acceptButton);
    void goToNextScreen(navigation, SetupFlowScreenName.EULA_PAGE);
  };

  return (
    <View style={[styles.page, { paddingTop: top, paddingBottom: bottom }]}>
      <Text
        styleName="headingLgBold"
        accessibilityRole="header"
        text={headerText}
        customStyle={styles.title}
      />
      <WebView source={source} style={styles.agreement} />
      <View style={styles.foot}>
        <Button label={acceptButton} testID={testIds.acceptButtonTestId} onPress={accept} />
      </View>
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  page: { flex: 1, backgroundColor: colors.uiRibbonBackgroundWhite },
  title: { paddingHorizontal: Space.lg, paddingVertical: Space.md, color: colors.textHeading },
  agreement: { flex: 1 },
  foot: { padding: Space.lg, borderTopWidth: 1, borderColor: colors.uiGenericStrokeOpaque },
}));
