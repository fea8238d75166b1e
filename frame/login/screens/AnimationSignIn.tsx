/*
 * Lays out the welcome page: logo, texts and picture, then the sign-up part, the licence link and
 * the disclaimer in one scrolling column. It keeps no state of its own; signing in is left to
 * `SignUpView`, and the one press handled here reports the click and opens the licence.
 */
import { AnalyticsManager, getPageUrl, LinkPosition, PageName } from "@quarvel/core/analytics";
import { NATIVE_FLOW_ID } from "@quarvel/core/types";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { NavigationTabs } from "@quarvel/frame/navigation/screen-names";
import { Text } from "@quarvel/ui/design-system/text";
import { FontSize, getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { Pressable, ScrollView, View } from "react-native";
import { DebugArea } from "./DebugArea";
import { SignInLogo } from "./SignInLogo";
import { SignUpView } from "./SignUpView";
import { loginTestids } from "./testIds";
import { translate } from "./texts";
import { WelcomePicture } from "./WelcomePicture";

/** The first screen of somebody who has never signed in on this phone. */
export function AnimationSignIn() {
  const styles = useStyles();
  // `DebugArea` stands after the scroll view and outside it, so its absolutely placed parts are
  // laid out against the whole screen, are drawn over the page and don't scroll away with it.
  return (
    <View style={styles.screen} testID={loginTestids.wrapper}>
      <ScrollView contentContainerStyle={styles.content}>
        <SignInLogo />
        <Text
          styleName="headingLgBold"
          accessibilityRole="header"
          text={translate("signIn.title")}
          customStyle={styles.title}
          testID={loginTestids.welcomeTitleText}
        />
        <Text
          styleName="bodyBaseRegular"
          text={translate("signIn.subtitle")}
          customStyle={styles.subtitle}
          testID={loginTestids.welcomeSubTitleText}
        />
        <View style={styles.picture}>
          <WelcomePicture />
        </View>
        <SignUpView />
        <Pressable accessibilityRole="link" onPress={onPressEula} style={styles.licence}>
          <Text
            styleName="bodySmRegular"
            text={translate("signIn.licence")}
            customStyle={styles.licenceText}
          />
        </Pressable>
        <View style={styles.divider} />
        <Text
          styleName="legalRegular"
          text={translate("signIn.disclaimer")}
          customStyle={styles.disclaimer}
        />
      </ScrollView>
      <DebugArea />
    </View>
  );
}

/**
 * The address is needed for the report alone, where an empty one takes the place of a missing one.
 * Navigation goes by screen name and flow id, so the licence is still requested when `getPageUrl`
 * has no address to give.
 */
function onPressEula() {
  AnalyticsManager.sendRNLinkClick({
    linkDestinationUrl: getPageUrl(PageName.EULA_MODAL_PAGE) ?? "",
    linkName: "end user license agreement",
    linkPosition: LinkPosition.BODY,
  });
  rootNavigation.navigate(NavigationTabs.MYQUARVEL_EULA_RN_WEB_VIEW, {
    nativeFlowId: NATIVE_FLOW_ID.licenseAgreement,
    shouldHideTabBar: true,
  });
}

/**
 * `content` grows to at least the height of the screen and `picture` takes up the spare room in
 * it; on a short screen the picture stops shrinking at 390 and the page scrolls instead. The
 * picture's negative margin cancels the content's horizontal padding, so both have to change
 * together. The licence link keeps a height of 44 because its small text alone would be a low
 * target for a finger.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  screen: { flex: 1, backgroundColor: colors.uiGenericBackgroundBase },
  content: { flexGrow: 1, paddingTop: 100, paddingHorizontal: Space.lg, paddingBottom: Space.lg },
  title: { marginTop: Space.md, color: colors.textHeading, fontSize: FontSize._2Xl, textAlign: "center" },
  subtitle: { marginTop: Space._2Xs, textAlign: "center" },
  // The ribbon runs from edge to edge.
  picture: { minHeight: 390, flexGrow: 1, marginHorizontal: -Space.lg },
  licence: { minHeight: 44, justifyContent: "center", alignItems: "center" },
  licenceText: { color: colors.textLink, textDecorationLine: "underline" },
  divider: { height: 1, marginBottom: Space.xs, backgroundColor: colors.uiGenericStrokeOpaque },
  disclaimer: { color: colors.textLegal, textAlign: "center" },
}));
