/*
 * Draws the Strivo offer of the older plan page: a heading, an optional picture with two lines of
 * text, and the control that makes the choice. One hook call supplies both the wording and the
 * choice, and its result goes on whole to the control below. Text and control therefore work from
 * the same state.
 */
import { createIdsMap } from "@quarvel/core/utils/pure";
import { RemoteImage } from "@quarvel/ui/design-system/media";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { BorderRadius, getStylesWithColorsHook, Spacing } from "@quarvel/ui/theme";
import { View } from "react-native";
import { StrivoChoice } from "../strivo/StrivoChoice";
import { type StrivoCardData, strivoUpgradeTestIds } from "../strivo/strivoDetails";
import { useStrivoChoice } from "../strivo/useStrivoChoice";
import { FILLING } from "./planBanner";

/**
 * These ids carry the name of a general card, not of this one, so tests that look for the picture
 * block must use them rather than strivoUpgradeTestIds.
 */
const labelsImageLinkCardTestIds = createIdsMap(
  ["container", "title", "subTitle", "link", "image"],
  "TitleImageLinkCard",
);

/** How an image across the card is cut. */
const IMAGE_RATIO = 3.8;

export function StrivoUpgradeCard({ data }: { data?: StrivoCardData }) {
  const styles = useStyles();
  // Called once here and handed down, because a second call inside the control could hold a state
  // of its own.
  const choice = useStrivoChoice(data);
  // Texts are read from the hook's details and not straight from data, so whatever the hook
  // settles is what appears.
  const { strivoCardTitle, imageSectionTitle, subtitle, imageUrl } = choice.details;
  return (
    <View testID={strivoUpgradeTestIds.container} style={styles.card}>
      <TextWithStyle
        accessibilityRole="header"
        styleName="headingMdBold"
        text={strivoCardTitle}
        customStyle={styles.title}
      />
      <View testID={labelsImageLinkCardTestIds.container} style={styles.picture}>
        {!!imageUrl && (
          <View testID={labelsImageLinkCardTestIds.image} style={styles.image}>
            <RemoteImage uri={imageUrl} resizeMode="cover" style={FILLING} />
          </View>
        )}
        <TextWithStyle
          testID={labelsImageLinkCardTestIds.title}
          styleName="bodyMedium"
          text={imageSectionTitle}
          customStyle={styles.title}
        />
        <TextWithStyle
          testID={labelsImageLinkCardTestIds.subTitle}
          styleName="bodySmRegular"
          text={subtitle}
          customStyle={styles.text}
        />
      </View>
      <StrivoChoice choice={choice} />
    </View>
  );
}

/**
 * The image box takes its height from its width, so 380 across gives 100 down. Hidden overflow is
 * what cuts the filling image to the rounded corners, and the blue ground shows wherever the image
 * does not cover.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  card: { gap: Spacing.M, padding: Spacing.M },
  picture: { gap: Spacing["2XS"] },
  image: {
    overflow: "hidden",
    aspectRatio: IMAGE_RATIO,
    marginBottom: Spacing.XS,
    borderRadius: BorderRadius.M,
    backgroundColor: colors.UTILITY_BLUE,
  },
  title: { color: colors.HIGH_EMPHASIS },
  text: { color: colors.MEDIUM_EMPHASIS },
}));
