/*
 * Draws one recommendation as a pressable surface with a title, a message, legal text and, where
 * there is one, a link. The surface and the link each have their own action, and both go through
 * `follow`, which navigates and reports the click.
 */
import type { Impression } from "@quarvel/core/analytics";
import { filterHtmlTags, plainText } from "@quarvel/core/utils/pure";
import { PressableSurface } from "@quarvel/ui/design-system/press";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, Opacity, Space } from "@quarvel/ui/design-system/tokens";
import { Touchable } from "@quarvel/ui/library/touchable";
import { type CallToAction, follow } from "../callToAction";

export interface Recommendation {
  title?: string;
  /** May hold markup; its first piece of text is shown. */
  recommendationMessage?: string;
  legalText?: string;
  /**
   * Belongs to the whole card; without it the surface gets no `onPress`.
   */
  cardCTA?: CallToAction;
  /**
   * Belongs to the link at the bottom, which is drawn only if this has a title that is not empty.
   */
  smartRecommendationCTA?: CallToAction;
  analyticsImpression?: Impression;
}

/**
 * Each field may be missing: the title falls back to an empty string, which also serves as the
 * button's label.
 */
export function ForYouCardContent(recommendation: Recommendation) {
  const {
    title = "",
    recommendationMessage,
    legalText,
    cardCTA,
    smartRecommendationCTA: link,
  } = recommendation;
  const styles = useStyles();
  return (
    <PressableSurface
      onPress={cardCTA && (() => follow(cardCTA))}
      ownButtonLabel={title}
      style={(isPressed) => [styles.content, isPressed && styles.pressed]}
      testID="forYouCard"
    >
      <Text styleName="headingMdBold" text={title} customStyle={styles.title} />
      <Text styleName="bodyBaseRegular" text={filterHtmlTags(recommendationMessage)[0]} />
      <Text styleName="legalRegular" text={plainText(legalText)} customStyle={styles.legal} />
      {!!link?.title && (
        <Touchable onPress={() => follow(link)} style={styles.link}>
          <Text styleName="bodyBaseMedium" text={link.title} customStyle={styles.linkText} />
        </Touchable>
      )}
    </PressableSurface>
  );
}

/**
 * `flexGrow` lets the content fill a card stretched to the height of its neighbours, and the
 * link's automatic top margin then pushes it to the bottom, so links line up across cards of
 * different text length.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  content: { flexGrow: 1, padding: Space.md, gap: Space.xs },
  pressed: { opacity: Opacity._80 },
  title: { color: colors.textHeading },
  legal: { color: colors.textBodySubtle },
  link: {
    minHeight: 44,
    justifyContent: "center",
    alignSelf: "flex-start",
    marginTop: "auto",
    marginBottom: -Space.xs,
  },
  linkText: { color: colors.textLink },
}));
