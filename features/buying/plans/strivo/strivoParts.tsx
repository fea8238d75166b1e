/*
 * Draws the two visual parts of the Strivo card: the band and the block of title and subtitle.
 * Both prefer a picture from the back end and fall back on something the app has itself, an icon
 * on a plain colour or the title in words. Neither holds state, apart from reading the colours and
 * the scheme.
 */
import { RemoteImage } from "@quarvel/ui/design-system/media";
import { BackgroundType, CAP_HEIGHT, RibbonContainer } from "@quarvel/ui/design-system/ribbon";
import { IconSize, Space, useColors, useIsDarkMode } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelPictograms } from "@quarvel/ui/icons/ds";
import { Words } from "@quarvel/ui/page-pieces";
import { StyleSheet, View } from "react-native";
import { strivoUpgradeTestIds } from "./strivoDetails";

/** The band over the newer card. */
export function StrivoImageRibbon({ heroImageUrl }: { heroImageUrl?: string }) {
  // The image branch doesn't need the colour, but a hook has to run on each render in the same
  // order, so it stands before the early return.
  const backgroundColor = useColors("uiRibbonBackgroundBlue");
  // An empty address counts as none. `extractStrivoDetails` gives an empty text for a missing
  // image, and that must lead to the icon.
  if (heroImageUrl)
    return (
      <RibbonContainer type={BackgroundType.Image} backgroundImageUrl={heroImageUrl} style={styles.raised}>
        <View style={styles.square} />
      </RibbonContainer>
    );
  return (
    <RibbonContainer
      type={BackgroundType.Solid}
      backgroundColor={backgroundColor}
      contentStyle={styles.withoutImage}
    >
      <View testID={strivoUpgradeTestIds.strivoImageRibbonFallbackIcon}>
        <MyQuarvelPictograms.HighMeter size={IconSize._3XL} />
      </View>
    </RibbonContainer>
  );
}

interface StrivoDetailsTextsProps {
  subtitle?: string;
  titleImageUrl?: string;
  titleImageUrlDark?: string;
  titleFallback?: string;
}

export function StrivoDetailsTexts({
  subtitle,
  titleImageUrl,
  titleImageUrlDark,
  titleFallback,
}: StrivoDetailsTextsProps) {
  const isDark = useIsDarkMode();
  // The dark picture needs both the dark scheme and an address. In the dark scheme without one the
  // ordinary picture is used, and with neither the title appears in words.
  const titleImage = (isDark && titleImageUrlDark) || titleImageUrl;
  // The picture carries `titleFallback` as its accessibility label, so a screen reader gets the
  // same title in either case.
  return (
    <View style={styles.texts}>
      {titleImage ? (
        <RemoteImage
          testID={strivoUpgradeTestIds.strivoImageTitle}
          uri={titleImage}
          accessibilityLabel={titleFallback}
          resizeMode="contain"
          style={styles.title}
        />
      ) : (
        <View style={styles.words}>
          <Words isTitle styleName="headingLgBold" text={titleFallback} />
        </View>
      )}
      <Words styleName="bodyBaseRegular" color="textBody" text={subtitle} />
    </View>
  );
}

/**
 * The plain band adds `CAP_HEIGHT` twice to its height, so that a change of the caps leaves 82
 * between them. The negative margin pulls the image band up over what comes before it.
 */
const styles = StyleSheet.create({
  raised: { marginTop: -Space._5Xl },
  square: { aspectRatio: 1 },
  withoutImage: { height: 82 + 2 * CAP_HEIGHT, alignItems: "center", justifyContent: "center" },
  texts: { marginBottom: Space.xl },
  title: { width: 148, height: 24, marginBottom: Space.md },
  words: { marginBottom: Space.sm },
});
