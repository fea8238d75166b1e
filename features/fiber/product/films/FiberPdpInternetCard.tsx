/*
 * Stacks a title block, a picture of a house, an info block and a legal line, with every word
 * taken from the card's labels. The labels are checked as one set before anything is drawn, as
 * there is no fallback text.
 */
import { createIdsMap } from "@quarvel/core/utils/pure";
import { getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { FiberInternetHouseImage } from "@quarvel/ui/library/images/packaged";
import { Words } from "@quarvel/ui/page-pieces";
import { Image, View } from "react-native";
import type { FiberCard, InternetCardLabels } from "../records";

export const fiberInternetTestIds = createIdsMap(["Title", "Info"], "FiberInternet");

const HOUSE = { width: 200, height: 140 };

/** What fiber is, in a few words. Half of them would say nothing. */
export function FiberPdpInternetCard({ cardLabels = {} }: FiberCard<unknown, InternetCardLabels>) {
  // Taken before the card may return null, since hooks must run in the same order on each render.
  const styles = useStyles();
  const { headerTitle, headerSubtitle, bodyTitle, bodySubtitle, footerLine } = cardLabels;
  // Spoken in place of the footer line, whose wrapper is a single accessible element, so it is
  // required just like the visible texts.
  const { footerLineAccessibilityLabel } = cardLabels;
  // An empty string fails here like a missing label: five filled labels and an empty bodySubtitle
  // give no card at all. A new label that the card cannot do without belongs in this chain too.
  const isWhole =
    headerTitle && headerSubtitle && bodyTitle && bodySubtitle && footerLine && footerLineAccessibilityLabel;
  if (!isWhole) return null;
  return (
    <View style={styles.card}>
      <View style={styles.words}>
        <Words
          isTitle
          isCentered
          testID={fiberInternetTestIds.Title}
          styleName="headingXlBold"
          text={headerTitle}
        />
        <Words isCentered styleName="bodyBaseRegular" color="textBodySubtle" text={headerSubtitle} />
      </View>
      <Image source={FiberInternetHouseImage} resizeMode="contain" style={HOUSE} />
      <View testID={fiberInternetTestIds.Info} style={styles.words}>
        <Words isCentered styleName="headingSmBold" text={bodyTitle} />
        <Words isCentered styleName="bodyBaseRegular" color="textBody" text={bodySubtitle} />
      </View>
      <View accessible accessibilityLabel={footerLineAccessibilityLabel}>
        <Words isCentered styleName="legalRegular" color="textLegal" text={footerLine} />
      </View>
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  card: {
    alignItems: "center",
    gap: Space.md,
    padding: Space.lg,
    backgroundColor: colors.uiRibbonBackgroundWhite,
  },
  words: { gap: Space._2Xs },
}));
