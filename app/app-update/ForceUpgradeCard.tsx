/*
 * Draws the forced update as a card in two looks that share one body. Either look first lays the
 * labels it was given over the built-in ones, then hands the finished set to ForceUpgradeContent,
 * which lays out logo, texts, two buttons and a footer link. A press is reported to analytics
 * first and then passed to handleOpenURLExternally, which decides whether the link opens. Nothing
 * is kept between renders: what shows follows from the props, the window's height and the colours.
 */
import { sendAnalytics } from "@quarvel/core/analytics";
import { wordsOver } from "@quarvel/core/i18n";
import { IS_IOS, setTestID } from "@quarvel/core/utils/pure";
import { Gradient as GradientView } from "@quarvel/platform/gradient";
import { Button } from "@quarvel/ui/design-system/button";
import { StatusBarSigns } from "@quarvel/ui/design-system/status-bar";
import { pageTitle, Text } from "@quarvel/ui/design-system/text";
import { BorderRadius, Gradient, getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelPictogramByName } from "@quarvel/ui/icons/ds";
import { useWindowDimensions, View } from "react-native";
import { FALLBACK_LABELS, type ForceUpgradeLabels } from "./fallbackLabels";
import { handleOpenURLExternally } from "./links";
import { UpgradeLogo } from "./UpgradeLogo";
import { goToQUARVEL, goToSupport, updateNow } from "./upgradeAnalytics";

/**
 * Sits on the shared body, so a test finds the card by the same ID in either look.
 */
export const forceUpgradeViewTestId = setTestID("forceUpgrade", "ForceUpgradeCard", "View");

/** A card of a server-described page has its labels in its record or in the `data` there. */
interface ForceUpgradeCardProps extends Partial<ForceUpgradeLabels> {
  cardLabels?: Partial<ForceUpgradeLabels>;
  data?: Partial<ForceUpgradeLabels>;
}

/**
 * Later spreads win: cardLabels over data, and data over the record's own fields. With the title
 * "A" in the record and "B" in data, "B" goes on to wordsOver. A key that is present but undefined
 * still replaces an earlier value in this spread.
 */
const labelsOf = ({ cardLabels, data, ...record }: ForceUpgradeCardProps) =>
  wordsOver(FALLBACK_LABELS, { ...record, ...data, ...cardLabels });

/** The forced update as a card on the ribbon's colours. */
export function ForceUpgradeCardNew(props: ForceUpgradeCardProps) {
  const styles = useStyles();
  // Used as a minimum, not as a fixed height: a short card still fills the window, and longer
  // texts can stretch the ground beyond it.
  const { height } = useWindowDimensions();
  return (
    <GradientView {...Gradient.ribbonGradient} style={[styles.ground, { minHeight: height }]}>
      <StatusBarSigns isOnDark />
      <ForceUpgradeContent labels={labelsOf(props)} />
    </GradientView>
  );
}

/** The older look: the same card on a quiet page. */
export function ForceUpgradeCard(props: ForceUpgradeCardProps) {
  const styles = useStyles();
  const { height } = useWindowDimensions();
  return (
    <View style={[styles.ground, styles.quiet, { minHeight: height }]}>
      <ForceUpgradeContent labels={labelsOf(props)} />
    </View>
  );
}

/**
 * Needs the complete set of labels, not a partial one, so labelsOf has to run before it.
 */
function ForceUpgradeContent({ labels }: { labels: ForceUpgradeLabels }) {
  const styles = useStyles();
  return (
    <View style={styles.card} testID={forceUpgradeViewTestId}>
      <UpgradeLogo
        lightUrl={labels.logoImageLightModeUrl}
        darkUrl={labels.logoImageDarkModeUrl}
        accessibilityLabel={labels.logoImageAccessibility}
        fallback={<MyQuarvelPictogramByName name="Download" size={64} />}
      />
      <Text
        styleName="headingLgBold"
        {...pageTitle}
        accessibilityRole="header"
        text={labels.title}
        customStyle={styles.text}
      />
      <Text styleName="bodyBaseRegular" text={labels.description} customStyle={styles.text} />
      <Button
        label={labels.primaryButtonText}
        style={styles.button}
        onPress={() => {
          sendAnalytics(updateNow());
          // The press doesn't wait for the promise; handleOpenURLExternally itself catches what
          // canOpen and open reject with.
          void handleOpenURLExternally(IS_IOS ? labels.primaryButtonIosUrl : labels.primaryButtonAndroidUrl);
        }}
      />
      <Button
        variant="secondary"
        label={labels.secondaryButtonText}
        style={styles.button}
        onPress={() => {
          sendAnalytics(goToQUARVEL());
          void handleOpenURLExternally(labels.secondaryButtonUrl);
        }}
      />
      <Text styleName="legalRegular" customStyle={styles.footer}>
        {labels.footerText}
        <Text
          styleName="legalRegular"
          accessibilityRole="link"
          text={labels.footerLinkText}
          customStyle={styles.link}
          onPress={() => {
            // This Text is nested in the footer's, so the link runs on in the same sentence and
            // still takes its own presses.
            sendAnalytics(goToSupport());
            void handleOpenURLExternally(labels.footerLinkUrl);
          }}
        />
      </Text>
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  ground: { justifyContent: "center", padding: Space.lg },
  quiet: { backgroundColor: colors.uiRibbonBackgroundGray },
  card: {
    alignItems: "center",
    gap: Space.sm,
    padding: Space.lg,
    borderRadius: BorderRadius._16,
    backgroundColor: colors.uiContainersNested,
  },
  text: { textAlign: "center" },
  button: { alignSelf: "stretch" },
  footer: { color: colors.textLegal, textAlign: "center" },
  link: { color: colors.textLink, textDecorationLine: "underline" },
}));
