/*
 * Greets a signed-out visitor with a card that first fills the window and then shrinks to the
 * height of its contents. useWelcomeEntrance supplies two values running from 0 to 1, which are
 * mapped here to opacity, offset and height. The disclaimer flag and the font scale decide both
 * the texts shown and the sizes, so the same pair has to reach each size function.
 */
import { AnalyticsManager, getPageUrl, LinkPosition, PageName } from "@quarvel/core/analytics";
import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { NATIVE_FLOW_ID } from "@quarvel/core/types";
import { TryQuarvelDisclaimer } from "@quarvel/features/trial/disclaimer";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { useFontScale } from "@quarvel/platform/appearance";
import { Gradient } from "@quarvel/platform/gradient";
import { QuarvelMark } from "@quarvel/ui/brand";
import { pageTitle, Text } from "@quarvel/ui/design-system/text";
import { LightColor, useColors } from "@quarvel/ui/design-system/tokens";
import { Spacing } from "@quarvel/ui/theme";
import { Animated, StyleSheet, useWindowDimensions, View } from "react-native";
import { NewWelcomePageScreen } from "../names";
import { SearchButton } from "../screens/SearchButton";
import { SignInButton } from "../screens/SignInButton";
import { newWelcomeTestIds } from "../screens/testIds";
import { text } from "../texts";
import { HomeUnAuthWelcomeCardBackgroundArcSVG } from "./HomeUnAuthWelcomeCardBackgroundArcSVG";
import { useWelcomeEntrance } from "./useWelcomeEntrance";
import { getGradientImageHeight, getSolidBackgroundHeight } from "./welcomeCardSizes";

/** The greeting of the older tab sets. */
export default function WelcomeUpScreen({ onCardsEnter }: { onCardsEnter: () => void }) {
  const { colorWhite: color, fixedBrandCobalt } = useColors();
  // Who may start a trial from here is told the terms beforehand.
  const hasDisclaimer = useFeatureFlagEnabled("SVC_TRYQUARVEL_V2_ENABLED");
  const fontScale = useFontScale();
  // contents drives the mark and the texts, card only the height. onCardsEnter is passed straight
  // through and is called between the two movements.
  const { contents, card } = useWelcomeEntrance(onCardsEnter);

  const solidHeight = getSolidBackgroundHeight(hasDisclaimer, fontScale);
  // The larger of the two is taken so that the card can't start lower than it ends. In a window
  // shorter than solidHeight both ends are equal and the height stays put.
  const screenHeight = Math.max(useWindowDimensions().height, solidHeight);
  // With the disclaimer, a font scale of 1 and a window 800 high, this runs from 800 to 413 and
  // passes 606.5 halfway. As a minimum height it still lets taller contents stretch the card.
  const minHeight = card.interpolate({ inputRange: [0, 1], outputRange: [screenHeight, solidHeight] });
  // The texts start Spacing.L below their place and reach it just as they become opaque, since
  // both follow contents.
  const rise = contents.interpolate({ inputRange: [0, 1], outputRange: [Spacing.L, 0] });

  return (
    <View>
      <Animated.View style={[styles.card, { minHeight, backgroundColor: fixedBrandCobalt }]}>
        <Gradient
          colors={[LightColor.colorFuncBlue600, fixedBrandCobalt]}
          style={[styles.gradient, { height: getGradientImageHeight(hasDisclaimer, fontScale) }]}
        />
        <SearchButton style={styles.search} />
        <Animated.View
          testID={newWelcomeTestIds.quarvelLogoAnimation}
          style={[styles.mark, { opacity: contents }]}
        >
          <QuarvelMark size={Spacing["7XL"]} />
        </Animated.View>
        <Animated.View style={[styles.texts, { opacity: contents, transform: [{ translateY: rise }] }]}>
          <Text
            styleName="headingXlBold"
            text={text("welcome.welcomeQuarvel")}
            {...pageTitle}
            accessibilityRole="header"
            testID={newWelcomeTestIds.welcomeTitleText}
            customStyle={[styles.text, styles.title, { color }]}
          />
          {hasDisclaimer ? (
            <TryQuarvelDisclaimer
              customTextStyle={[styles.text, { color }]}
              maxFontSizeMultiplier={1.5}
              onPressEula={openLicence}
            />
          ) : (
            <Text
              styleName="bodyBaseMedium"
              text={text("welcome.welcomeQuarvelSubText")}
              testID={newWelcomeTestIds.welcomeSubTitleText}
              customStyle={[styles.text, { color }]}
            />
          )}
          <SignInButton testID={newWelcomeTestIds.signInBtn} />
        </Animated.View>
      </Animated.View>
      <HomeUnAuthWelcomeCardBackgroundArcSVG style={styles.arc} />
    </View>
  );
}

/**
 * Needs nothing from the component, so it stands outside it and stays the same function across
 * renders.
 */
function openLicence() {
  AnalyticsManager.sendRNLinkClick({
    linkDestinationUrl: getPageUrl(PageName.EULA_MODAL_PAGE) ?? "",
    linkName: "end user license agreement",
    linkPosition: LinkPosition.BODY,
  });
  // NewWelcomePageStackScreen provides this route, either with its own screen or with one added to
  // the stack.
  rootNavigation.navigate(NewWelcomePageScreen.MYQUARVEL_EULA_RN_WEB_VIEW, {
    nativeFlowId: NATIVE_FLOW_ID.licenseAgreement,
  });
}

/**
 * The gradient and the search button are absolute and take no room in the card's height. The
 * hidden overflow trims a gradient taller than the card: at a font scale of 0.85 with the
 * disclaimer the least height is 382.4, the gradient 400.
 */
const styles = StyleSheet.create({
  card: { paddingTop: 107, overflow: "hidden" },
  gradient: { position: "absolute", top: 0, left: 0, right: 0 },
  search: { position: "absolute", top: Spacing["3XL"], right: Spacing["2XS"] },
  mark: { alignSelf: "center" },
  texts: { marginTop: Spacing["3XL"], marginHorizontal: Spacing.XL },
  text: { textAlign: "center" },
  title: { marginBottom: Spacing.XS },
  // A little over the card, or a hair of the page shows between them.
  arc: { marginTop: -1 },
});
