/*
 * Draws a recommendation as a rounded card: an area of words with a pictogram over its corner, and
 * a pressable bar below. The card hands the item and the dark scheme's colours down, and each part
 * chooses between those and the light colours it reads from the theme itself. Nothing is kept in
 * state, and a press goes straight to the caller's callback. The card takes the full width and
 * height of its parent, so the parent decides its size.
 */
import { useIsTextLarge } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons, MyQuarvelPictogramByName } from "@quarvel/ui/icons/theme";
import { recommendationsTouchableOpacityTestId } from "@quarvel/ui/library/test-ids";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Touchable } from "@quarvel/ui/library/touchable";
import { FontSize, Opacity, Spacing, useColors, useIsDarkMode } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";

/**
 * Each field may be missing, and the parts fall back or draw an empty text; none of them drops out
 * of the card.
 */
type RecommendationItem = {
  categoryText?: string;
  title?: string;
  body?: string;
  subtitle?: string;
  categoryStyle?: { icon?: string };
  /**
   * Without a title the bar is still drawn and can still be pressed.
   */
  cta?: { title?: string };
};

type RecommendationCardProps = {
  item: RecommendationItem;
  onPressRecommendationCTA: () => void;
  testID?: string;
};

/** One piece of advice, and below it the bar that follows it. */
export function RecommendationCard({ item, onPressRecommendationCTA, testID }: RecommendationCardProps) {
  const isDarkMode = useIsDarkMode();
  const colors = useColors();
  // The same ground as the content area has in either scheme, so the strip left above that area by
  // the card's top padding does not stand out.
  const backgroundColor = isDarkMode ? colors.ALWAYS_QUARVEL_BLUE : colors.ALWAYS_WHITE;
  return (
    <View accessible={false} testID={testID} style={[styles.card, { backgroundColor }]}>
      <RecommendationContent
        item={item}
        isDarkMode={isDarkMode}
        textColor={colors.ALWAYS_HIGH_EMPHASIS_REV}
        backgroundColor={colors.ALWAYS_QUARVEL_BLUE}
      />
      <RecommendationButton
        title={item.cta?.title}
        isDarkMode={isDarkMode}
        onPressRecommendationCTA={onPressRecommendationCTA}
        iconColor={colors.ALWAYS_LIGHT_COBALT}
        backgroundColor={colors.ALWAYS_COBALT}
      />
    </View>
  );
}

type RecommendationContentProps = {
  item: RecommendationItem;
  isDarkMode: boolean;
  /** Both are for the dark scheme; in the light one the area is white. */
  textColor: string;
  backgroundColor: string;
};

/**
 * The light colours are read here, but both dark ones are required props, so a caller that uses
 * this part without the card must pass them even when they go unused.
 */
export function RecommendationContent({
  item,
  isDarkMode,
  textColor,
  backgroundColor,
}: RecommendationContentProps) {
  const { ALWAYS_WHITE, ALWAYS_QUARVEL_BLUE } = useColors();
  // Only null and undefined give way: { subtitle: "Save more" } shows "Save more", while an empty
  // body still wins over a subtitle.
  const body = item.body ?? item.subtitle;
  // Only the light area has a border, so its words start one point further in than in the dark
  // scheme.
  const ground = isDarkMode
    ? { backgroundColor }
    : { backgroundColor: ALWAYS_WHITE, borderWidth: 1, borderColor: ALWAYS_QUARVEL_BLUE };
  const ink = isDarkMode ? { color: textColor, backgroundColor } : { color: ALWAYS_QUARVEL_BLUE };
  // Large words need the whole width, and run under the pictogram.
  const words = useIsTextLarge() ? undefined : styles.besidePictogram;
  // The pictogram comes first in the tree, but its zIndex lifts it, so it lies over large words
  // that run beneath it.
  return (
    <View accessible={false} style={[styles.content, ground]}>
      <RecommendationPictogram icon={item.categoryStyle?.icon} />
      <TextWithStyle
        text={item.categoryText ?? item.title}
        accessibilityLabel={item.categoryText}
        styleName="subtitleSmMedium"
        customStyle={[ink, words, { fontSize: FontSize.S }]}
      />
      <TextWithStyle
        text={body}
        accessibilityLabel={body}
        styleName="bodyMedium"
        customStyle={[ink, words, styles.body]}
      />
    </View>
  );
}

/** Lies faintly over the corner. */
export function RecommendationPictogram({ icon }: { icon?: string }) {
  // An empty name falls back to "LightsOn" just as a missing one does. The picture's 96 by 96
  // repeats the size of its box in the styles, so change both together.
  return (
    <View style={styles.pictogram}>
      <MyQuarvelPictogramByName name={icon || "LightsOn"} width={96} height={96} />
    </View>
  );
}

type RecommendationButtonProps = {
  title?: string;
  onPressRecommendationCTA: () => void;
  isDarkMode: boolean;
  /**
   * Colours the chevron in both schemes, unlike backgroundColor, which the light one ignores.
   */
  iconColor: string;
  /** For the dark scheme. */
  backgroundColor: string;
};

export function RecommendationButton({
  title,
  onPressRecommendationCTA,
  isDarkMode,
  iconColor,
  backgroundColor,
}: RecommendationButtonProps) {
  const { ALWAYS_LIGHT_COBALT, ALWAYS_QUARVEL_BLUE, ALWAYS_WHITE } = useColors();
  // Fills the bar and its border alike, so the border takes up its one point without showing as a
  // line.
  const ground = isDarkMode ? backgroundColor : ALWAYS_QUARVEL_BLUE;
  // On the lighter blue only white is easy to read.
  const ink = isDarkMode ? ALWAYS_LIGHT_COBALT : ALWAYS_WHITE;
  return (
    <Touchable
      testID={recommendationsTouchableOpacityTestId}
      onPress={onPressRecommendationCTA}
      style={[styles.bar, { backgroundColor: ground, borderColor: ground }]}
    >
      <TextWithStyle
        text={title}
        accessibilityLabel={title}
        styleName="subtitleSmMedium"
        customStyle={[styles.barTitle, { color: ink }]}
      />
      <MyQuarvelIcons.CustomChevronRight width={24} height={24} fill={iconColor} />
    </Touchable>
  );
}

/**
 * The card does not clip its children, so the content rounds its top corners and the bar its
 * bottom ones with the card's own radius; all three must stay equal. The content's flex takes the
 * height the bar leaves, which keeps the bar at the bottom, and the bar's minHeight lets it grow
 * with its title. The 72 of besidePictogram adds to the area's padding to keep words clear of the
 * picture, so it has to follow a change of the picture's size.
 */
const styles = StyleSheet.create({
  card: { width: "100%", height: "100%", paddingTop: Spacing["3XS"], borderRadius: Spacing.XL },
  content: {
    flex: 1,
    padding: Spacing.L,
    borderTopStartRadius: Spacing.XL,
    borderTopEndRadius: Spacing.XL,
  },
  body: { paddingTop: Spacing["2XS"], fontSize: FontSize.M },
  besidePictogram: { marginEnd: 72 },
  pictogram: {
    position: "absolute",
    top: Spacing.XS,
    right: Spacing.XS,
    width: 96,
    height: 96,
    zIndex: 1,
    opacity: Opacity.XS,
    pointerEvents: "none",
  },
  bar: {
    minHeight: 48,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    gap: Spacing.XS,
    paddingVertical: Spacing.S,
    paddingHorizontal: Spacing.L,
    borderWidth: 1,
    borderBottomStartRadius: Spacing.XL,
    borderBottomEndRadius: Spacing.XL,
  },
  barTitle: { flex: 1, fontSize: FontSize.S },
});
