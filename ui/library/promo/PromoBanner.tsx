/*
 * Draws a short offer as a row of icon, words and an optional trailing element. `PromoBanner` does
 * the drawing, as a card or as a plain strip; `PromoFlag` is the strip with rounded upper corners,
 * and passes its heading on as the description. The choice between a remote icon, a built-in
 * picture and none is left to `PromoBannerIcon`.
 */
import { TextWithStyle } from "@quarvel/ui/library/text";
import { BorderRadius, getStylesWithColorsHook, Spacing, useColors } from "@quarvel/ui/theme";
import type { ReactNode } from "react";
import { type StyleProp, type TextStyle, View, type ViewStyle } from "react-native";
import { PromoBannerIcon } from "./PromoBannerIcon";
import { promoFlagTestIds } from "./promoType";

type PromoBannerProps = {
  /**
   * Missing or empty, it leaves no banner at all, trailing element included.
   */
  description?: string;
  /** On its own the banner is a card; otherwise it is a strip inside one. */
  isStandalone?: boolean;
  /**
   * Left out here, it reaches `PromoBannerIcon` as undefined, whose default shows the icon.
   * `PromoFlag` defaults to false instead, so a flag has to ask for one.
   */
  shouldDisplayIcon?: boolean;
  icon?: string;
  containerCustomStyle?: StyleProp<ViewStyle>;
  textCustomStyle?: StyleProp<TextStyle>;
  /** For banners in lists. */
  memoized?: boolean;
  /** Stands after the words. */
  trailing?: ReactNode;
};

/** An offer in a few words. */
export function PromoBanner({
  description,
  isStandalone = true,
  shouldDisplayIcon,
  icon,
  containerCustomStyle,
  textCustomStyle,
  memoized,
  trailing,
}: PromoBannerProps) {
  const styles = useStyles();
  const { BLUE } = useColors();
  // Has to stay below the hooks: React needs the same hooks on each render, even when a
  // description comes or goes.
  if (!description) return null;
  return (
    <View
      testID={promoFlagTestIds.bannerTestId}
      style={[styles.strip, isStandalone && styles.card, containerCustomStyle]}
    >
      <PromoBannerIcon icon={icon} color={BLUE} shouldDisplayIcon={shouldDisplayIcon} memoized={memoized} />
      <TextWithStyle
        testID={promoFlagTestIds.textTestId}
        text={description}
        styleName="subtitleSmMedium"
        customStyle={[styles.text, textCustomStyle]}
      />
      {trailing}
    </View>
  );
}

type PromoFlagProps = { heading?: string; icon?: string; shouldDisplayIcon?: boolean };

/** The offer across the top of an option: it follows the option's round corners. */
export function PromoFlag({ heading, icon, shouldDisplayIcon = false }: PromoFlagProps) {
  // The strip has no corners of its own, so without `flag` its background would stick out over the
  // option's rounded top.
  const styles = useStyles();
  return (
    <PromoBanner
      description={heading}
      icon={icon}
      shouldDisplayIcon={shouldDisplayIcon}
      isStandalone={false}
      containerCustomStyle={styles.flag}
    />
  );
}

/**
 * `flexShrink` lets long words wrap within the row instead of pushing the trailing element out.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  strip: {
    flexDirection: "row",
    alignItems: "center",
    paddingVertical: Spacing.XS,
    paddingHorizontal: Spacing.M,
    backgroundColor: colors.UTILITY_BLUE,
  },
  card: { borderRadius: BorderRadius.M, padding: Spacing.M },
  flag: { borderTopStartRadius: BorderRadius.L, borderTopEndRadius: BorderRadius.L },
  text: { flexShrink: 1, color: colors.HIGH_EMPHASIS },
}));
