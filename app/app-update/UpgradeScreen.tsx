/*
 * Draws the full-screen update notice for two routes, an optional update and a forced one, told
 * apart by the route's name. Built-in texts and links come first, and whatever the route's
 * parameters bring goes over them. A press is reported to analytics, then follow picks the link
 * for the platform, checks it and hands it to handleOpenURLExternally. The built-in set is kept
 * beside the merged one because follow falls back on it.
 */
import { analyticsHandler, PageName, sendAnalytics } from "@quarvel/core/analytics";
import { useBackHandler } from "@quarvel/core/utils/hooks";
import { IS_IOS } from "@quarvel/core/utils/pure";
import { Button } from "@quarvel/ui/design-system/button";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelPictogramByName } from "@quarvel/ui/icons/ds";
import { useEffect } from "react";
import { ScrollView, View } from "react-native";
import { handleOpenURLExternally, validURL } from "./links";
import { MarkupText } from "./MarkupText";
import { UpgradeButtons, UpgradeScreenName } from "./names";
import { logoDarkUrl, logoLightUrl } from "./settings";
import { UpgradeLogo } from "./UpgradeLogo";
import { goToQUARVEL, goToSupport, updateNow, upgradeApp } from "./upgradeAnalytics";
import { forceUpgradeTexts, softUpgradeTexts, type UpgradeTexts } from "./upgradeTexts";

interface UpgradeScreenProps {
  isOptional: boolean;
  /** Texts and links that go before the built-in ones. */
  upgradeScreenProps?: Partial<UpgradeTexts>;
}

interface UpgradeScreenPageProps {
  /**
   * UpgradeManager navigates here without parameters, so they may be missing; UpgradeScreen then
   * takes an empty object and shows the built-in texts.
   */
  route: { name: string; params?: Partial<UpgradeTexts> };
}

/** The component of both update routes. */
export const UpgradeScreenPage = ({ route }: UpgradeScreenPageProps) => (
  <UpgradeScreen
    isOptional={route.name === UpgradeScreenName.SOFT_UPGRADE}
    upgradeScreenProps={route.params}
  />
);

/** Leads to the newer version; an optional one can be put off. */
export function UpgradeScreen({ isOptional, upgradeScreenProps = {} }: UpgradeScreenProps) {
  const styles = useStyles();
  // Built anew on each render through translate, not once when the module loads.
  const builtIn = isOptional ? softUpgradeTexts() : forceUpgradeTexts();
  // Replaces key by key: parameters with only a text change the heading and leave the buttons and
  // links as built in.
  const texts = { ...builtIn, ...upgradeScreenProps };
  const follow = (control: "mainButtonHref" | "secondButtonHref" | "linkHref") => {
    // On iOS "mainButtonHref" becomes "mainButtonHrefIos", elsewhere "mainButtonHrefAndroid". The
    // const assertion keeps the exact key type, without which texts could not be indexed by it.
    const key = `${control}${IS_IOS ? "Ios" : "Android"}` as const;
    // A link that the server has garbled must not lock the customer out.
    void handleOpenURLExternally(validURL(texts[key]) ? texts[key] : builtIn[key]);
  };

  // A version that no longer works can't be gone back to.
  useBackHandler(() => !isOptional);

  // Reports the visit once after mounting, and again only if isOptional changes; new texts or a
  // plain render don't count as another visit.
  useEffect(() => {
    const pageName = isOptional ? PageName.SOFT_UPGRADE_PAGE : PageName.FORCE_UPGRADE_PAGE;
    analyticsHandler.pageLoad(null, undefined, undefined, undefined, upgradeApp({ pageName }));
  }, [isOptional]);

  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
      <View style={styles.part}>
        <UpgradeLogo lightUrl={logoLightUrl} darkUrl={logoDarkUrl} accessibilityLabel={texts.logoImageAlt} />
        <MyQuarvelPictogramByName name="Download" size={96} accessibilityLabel={texts.middleImageAlt} />
        <MarkupText styleName="headingLgBold" text={texts.text} isHeader />
        <MarkupText styleName="bodyBaseRegular" text={texts.subtext} />
      </View>
      <View style={styles.buttons}>
        <Button
          label={texts.mainButtonText}
          testID={UpgradeButtons.MAIN_BUTTON}
          onPress={() => {
            sendAnalytics(updateNow());
            follow("mainButtonHref");
          }}
        />
        <Text styleName="bodySmRegular" text={texts.textBetweenButtons} customStyle={styles.text} />
        <Button
          variant="secondary"
          label={texts.secondButtonText}
          testID={UpgradeButtons.SECOND_BUTTON}
          onPress={() => {
            sendAnalytics(goToQUARVEL());
            // For the optional update the built-in link is the dismissal, so this press closes the
            // screen; for the forced one it leads to the account page on the website.
            follow("secondButtonHref");
          }}
        />
        <Button
          variant="frameless"
          label={texts.linkText}
          testID={UpgradeButtons.LINK_BUTTON}
          onPress={() => {
            sendAnalytics(goToSupport());
            follow("linkHref");
          }}
        />
      </View>
    </ScrollView>
  );
}

/**
 * flexGrow on the content makes short texts fill the screen, with the buttons at the bottom, while
 * longer ones scroll.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  screen: { flex: 1, backgroundColor: colors.uiRibbonBackgroundWhite },
  content: { flexGrow: 1, justifyContent: "space-between", gap: Space.lg, padding: Space.lg },
  part: { flexGrow: 1, alignItems: "center", justifyContent: "center", gap: Space.sm },
  text: { textAlign: "center" },
  buttons: { gap: Space.sm },
}));
