/*
 * Draws the security service's card: a large picture, a title as image or text, a description with
 * an optional details link, and a footer. A hook picks the pictures for the current colour scheme,
 * remembers a failed load and decides on the link; the card only lays out what it returns. The
 * title looks after its own load failure, apart from the large picture. Nothing here changes the
 * customer's choice of extras.
 */
import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { BuyflowImage } from "@quarvel/features/broadband/pieces";
import { FiberVexlonDetailsNavigationPageName } from "@quarvel/features/fiber/names";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Touchable } from "@quarvel/ui/library/touchable";
import { BorderRadius, getStylesWithColorsHook, Spacing, useIsDarkMode } from "@quarvel/ui/theme";
import { useState } from "react";
import { View } from "react-native";
import { openDetails } from "../openDetails";
import type { FiberVexlonFooter, FiberVexlonRecord } from "../records";
import { text } from "../texts";

/**
 * Used for the box and for the image in it, so the two have to change together.
 */
const PICTURE_HEIGHT = 422;
/**
 * Spread onto the image as its width and height; the text that replaces it is not bound to this
 * size.
 */
const TITLE_SIZE = { width: 168, height: 32 };

/** In the dark scheme a picture that has no dark form is left out. */
export function useFiberAddonsVexlonCardLogic({ image, titleImage, descriptionCta }: FiberVexlonRecord) {
  // The record itself is the light form and holds the dark one in `darkMode`. With a picture but
  // no `darkMode`, the dark scheme gives undefined here, and the card is drawn as if there were
  // none.
  const isDark = useIsDarkMode();
  // The link needs both this flag and a `descriptionCta` in the record; either one missing hides
  // it.
  const hasDetails = useFeatureFlagEnabled("SVC_FIBER_VEXLON_DETAILS_ENABLED");
  // One flag for both schemes: after a failure the large picture stays out until the card is
  // mounted anew.
  const [hasFailed, setHasFailed] = useState(false);
  const picture = isDark ? image?.darkMode : image;
  return {
    state: {
      image: hasFailed ? undefined : picture,
      titleImage: isDark ? titleImage?.darkMode : titleImage,
      descriptionCtaShouldBeShown: hasDetails && !!descriptionCta,
    },
    actions: {
      onImageLoadError: () => setHasFailed(true),
      // The check narrows the type for `openDetails` and makes the call do nothing without a link
      // record.
      onDescriptionCtaClick: () =>
        descriptionCta &&
        openDetails(FiberVexlonDetailsNavigationPageName.FIBER_VEXLON_DETAILS, descriptionCta),
    },
  };
}

/** Tells of the security service that comes with every plan. */
export function FiberAddonsVexlonCard(record: FiberVexlonRecord) {
  const { state, actions } = useFiberAddonsVexlonCardLogic(record);
  // An undefined `image` removes the whole box, not just the picture, and the text block then gets
  // the rounded top corners.
  const { image, titleImage, descriptionCtaShouldBeShown } = state;
  const styles = useStyles();
  return (
    <View style={styles.card}>
      {image && (
        <View style={styles.pictureBox}>
          <BuyflowImage
            remoteImageUrl={image.imageUrl}
            accessibilityLabel={image.imageAccessibility}
            width="100%"
            height={PICTURE_HEIGHT}
            resizeMode="cover"
            onError={actions.onImageLoadError}
          />
        </View>
      )}
      <View style={[styles.texts, !image && styles.roundedTop]}>
        <Title imageUrl={titleImage?.imageUrl} fallback={record.fallbackTitleText} />
        <TextWithStyle styleName="bodyRegular" text={record.description} customStyle={styles.text} />
        {descriptionCtaShouldBeShown && (
          <Touchable accessibilityRole="link" onPress={actions.onDescriptionCtaClick}>
            <View style={styles.link}>
              <TextWithStyle
                styleName="bodyMedium"
                text={record.descriptionCta?.text || text("fiberAddOns.details")}
                customStyle={styles.linkText}
              />
            </View>
          </Touchable>
        )}
      </View>
      {record.footer && <Footer {...record.footer} />}
    </View>
  );
}

/**
 * Shows the title image, or the fallback text as a header if there is no address or the image did
 * not load. The same text labels the image, so a screen reader gets the name either way.
 */
function Title({ imageUrl, fallback }: { imageUrl: string | undefined; fallback: string }) {
  const styles = useStyles();
  // Keeps the address that failed instead of a flag. If the scheme changes and brings another
  // address, the comparison no longer matches and that image is tried.
  const [brokenUrl, setBrokenUrl] = useState<string>();
  if (!imageUrl || imageUrl === brokenUrl) {
    return (
      <TextWithStyle
        styleName="headingLgBold"
        accessibilityRole="header"
        text={fallback}
        customStyle={styles.text}
      />
    );
  }
  return (
    <BuyflowImage
      remoteImageUrl={imageUrl}
      accessibilityLabel={fallback}
      {...TITLE_SIZE}
      onError={() => setBrokenUrl(imageUrl)}
    />
  );
}

/**
 * Two columns that share the width 3 to 2, so a long description wraps and leaves the mode labels
 * their room. The card leaves the footer out if the record has none.
 */
function Footer({ text, description, modeTitle, modeSubtitle }: FiberVexlonFooter) {
  const styles = useStyles();
  return (
    <View style={styles.footer}>
      <View style={styles.footerStart}>
        <TextWithStyle styleName="subtitleMedium" text={text} customStyle={styles.text} />
        <TextWithStyle styleName="bodySmRegular" text={description} customStyle={styles.quiet} />
      </View>
      <View style={styles.footerEnd}>
        <TextWithStyle styleName="bodyXsRegular" text={modeTitle} customStyle={styles.mode} />
        <TextWithStyle styleName="bodyXsRegular" text={modeSubtitle} customStyle={styles.mode} />
      </View>
    </View>
  );
}

/**
 * `overflow: "hidden"` on the picture box is what cuts the image to the rounded corners; without
 * it the square corners would stick out over the border.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  card: { paddingTop: Spacing.S, paddingBottom: Spacing["2XL"], backgroundColor: colors.BACKGROUND },
  pictureBox: {
    height: PICTURE_HEIGHT,
    margin: Spacing.M,
    overflow: "hidden",
    borderWidth: 1,
    borderColor: colors.OUTLINE,
    borderRadius: BorderRadius.L,
  },
  texts: { gap: Spacing.S, paddingHorizontal: Spacing.M },
  roundedTop: { borderTopLeftRadius: BorderRadius.L, borderTopRightRadius: BorderRadius.L },
  text: { color: colors.HIGH_EMPHASIS },
  quiet: { color: colors.MEDIUM_EMPHASIS },
  link: { minHeight: 44, justifyContent: "center" },
  linkText: { color: colors.BLUE },
  footer: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    margin: Spacing.M,
    paddingVertical: Spacing.L,
  },
  footerStart: { flex: 3 },
  footerEnd: { flex: 2, alignItems: "flex-end" },
  mode: { textAlign: "right", color: colors.MEDIUM_EMPHASIS },
}));
