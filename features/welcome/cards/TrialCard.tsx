/*
 * Draws the trial invitation for whichever card asks for it: a background picture, the words, a
 * link line and a phone that an animation moves. The caller gives the texts and the press, and a
 * shape that sets the height and the pictures. Text size decides the rest: large text puts the
 * phone below the words, and at the largest scale a bigger shape is used.
 */
import { appConfig } from "@quarvel/core/config";
import { TRIAL_CARD_PICTURES_PATH } from "@quarvel/core/config/routes";
import { createIdsMap } from "@quarvel/core/utils/pure";
import { PageCard } from "@quarvel/frame/pages/card-factory/page-card";
import { useFontScale } from "@quarvel/platform/appearance";
import { Text } from "@quarvel/ui/design-system/text";
import {
  BorderRadius,
  Space,
  useColors,
  useIsDarkMode,
  useIsTextLarge,
} from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { MAX_FONT_SIZE_MULTIPLIER } from "@quarvel/ui/theme";
import { Animated, Image, StyleSheet, View } from "react-native";
import { PhoneArt } from "./PhoneArt";
import { BIG_CARD, type TrialCardShape } from "./trialCardShapes";
import { useSyncCardAnimation } from "./useSyncCardAnimation";

interface TrialCardProps {
  shape: TrialCardShape;
  title?: string;
  subtitle?: string;
  linkText?: string;
  onPress: () => void;
}

const joinTryQuarvelCardTestIds = createIdsMap(["icon"], "JoinTryQuarvelCard");

/**
 * Shared by the phone and the room kept for it, so that the two change together.
 */
const ART_WIDTH = 96;

/**
 * Each shape brings a light and a dark picture; only the file name differs between them.
 */
const getBgImageLink = ({ background }: TrialCardShape, isDark: boolean) =>
  `${appConfig.assetHostUrl}${TRIAL_CARD_PICTURES_PATH}/${isDark ? background.dark : background.light}`;

/** A few words about the trial beside a phone; with large text, above it. */
export function TrialCard({ shape, title, subtitle, linkText, onPress }: TrialCardProps) {
  const { textHeading, textBodySubtle, textLink } = useColors();
  // Decides only the arrangement. The bigger shape hangs on the font scale below, which is a
  // separate test.
  const isStacked = useIsTextLarge();
  // From the maximum scale on, BIG_CARD replaces the caller's shape for both the picture and the
  // least height.
  const drawn = useFontScale() < MAX_FONT_SIZE_MULTIPLIER ? shape : BIG_CARD;
  const uri = getBgImageLink(drawn, useIsDarkMode());
  // Goes on the wrapper and not on the phone itself, so that a transform in it can't replace the
  // phone's tilt.
  const slide = useSyncCardAnimation();

  // The picture comes first so that it lies beneath the rest, and is stretched because the card
  // may grow past its least height. Beside the words the phone starts a quarter of the shape's
  // height down: 50 for a shape of 200.
  return (
    <PageCard style={[styles.card, !isStacked && styles.row, { minHeight: drawn.height }]} onPress={onPress}>
      <Image source={{ uri }} resizeMode="stretch" aria-hidden style={StyleSheet.absoluteFill} />
      <View style={[styles.texts, isStacked ? styles.above : styles.beside]}>
        <Text
          testID="JoinTryQuarvelCardTitleId"
          styleName="headingMdBold"
          text={title}
          customStyle={{ color: textHeading }}
        />
        <Text
          testID="JoinTryQuarvelCardSubTitleId"
          styleName="bodySmRegular"
          text={subtitle}
          customStyle={[styles.subtitle, { color: textBodySubtle }]}
        />
        <View style={styles.link}>
          <Text styleName="bodySmMedium" text={linkText} customStyle={{ color: textLink, flexShrink: 1 }} />
          <MyQuarvelIcons.ChevronRight colorKey="iconLink" size={24} />
        </View>
      </View>
      <Animated.View
        testID={joinTryQuarvelCardTestIds.icon}
        style={[isStacked ? styles.artBelow : styles.artBeside, slide]}
      >
        <View style={[styles.art, { top: isStacked ? Space.md : shape.height / 4 }]}>
          <PhoneArt width={ART_WIDTH} />
        </View>
      </Animated.View>
    </PageCard>
  );
}

/**
 * Stacked, the words take the spare height and push the phone to the bottom. Its place is 150 high
 * but the phone 192, so at least 42 hang out below, and the card's overflow cuts them off.
 */
const styles = StyleSheet.create({
  card: { padding: 0, borderRadius: BorderRadius._16, overflow: "hidden" },
  row: { flexDirection: "row" },
  texts: { justifyContent: "center", paddingVertical: Space.md, paddingLeft: Space.md + Space._2Xs },
  beside: { flex: 1 },
  above: { flexGrow: 1, paddingRight: Space.md },
  subtitle: { marginTop: Space._2Xs, marginBottom: Space.sm },
  link: { flexDirection: "row", alignItems: "center" },
  artBeside: { width: ART_WIDTH + Space.lg },
  artBelow: { alignSelf: "center", width: ART_WIDTH, height: 150 },
  // Its lower half stands below the card's edge.
  art: { position: "absolute", transform: [{ rotate: "8deg" }] },
});
