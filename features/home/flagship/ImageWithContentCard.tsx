/*
 * Draws a pressable card: an optional picture above a title, a description and a link line. The
 * content comes in as props, and a press on the card hands the whole of it to followCardLink,
 * which reports the click and navigates. Its one piece of state is the address of a picture that
 * failed to load; that takes the picture away and leaves the words.
 */
import { getGeneratedTestID } from "@quarvel/core/utils/pure";
import { PageCard } from "@quarvel/frame/pages/card-factory/page-card";
import { RemoteImage } from "@quarvel/ui/design-system/media";
import { Text } from "@quarvel/ui/design-system/text";
import { BorderRadius, BorderWidth, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { type CardLink, followCardLink } from "./cardLink";

export interface ImageWithContent extends CardLink {
  title?: string;
  description?: string;
  imageUrl?: string;
}

/**
 * The frame and the image inside it both take this height, so that the frame clips nothing but the
 * corners.
 */
const IMAGE_HEIGHT = 186;

const imageWithContentCardTestIds = { image: getGeneratedTestID("image", "ImageWithContentCard") };

/** A picture over a few words that lead somewhere. */
export default function ImageWithContentCard(content: ImageWithContent) {
  const { title, description, imageUrl, cta } = content;
  const { textHeading, textBodySubtle, textLink, iconContainedBackplate } = useColors();
  // Holds the failed address rather than a flag: the same address stays hidden, while a new
  // imageUrl differs from it and gets a try of its own.
  const [goneUrl, setGoneUrl] = useState<string>();
  // Has to stay below the hooks, which React needs in the same order at each render.
  if (!title) return null;
  return (
    <PageCard style={styles.card} onPress={cta && (() => followCardLink(content))}>
      {!!imageUrl && imageUrl !== goneUrl && (
        <View style={[styles.picture, { backgroundColor: iconContainedBackplate }]}>
          <RemoteImage
            uri={imageUrl}
            resizeMode="cover"
            style={styles.image}
            testID={imageWithContentCardTestIds.image}
            onLoadError={() => setGoneUrl(imageUrl)}
          />
        </View>
      )}
      <View style={styles.words}>
        <Text styleName="headingSmMedium" text={title} customStyle={{ color: textHeading }} />
        <Text styleName="bodySmRegular" text={description} customStyle={{ color: textBodySubtle }} />
        {!!cta?.title && (
          <View style={styles.link}>
            <Text
              styleName="bodySmMedium"
              text={cta.title}
              customStyle={{ color: textLink, flexShrink: 1 }}
            />
            <MyQuarvelIcons.ChevronRight colorKey="iconLink" size={24} />
          </View>
        )}
      </View>
    </PageCard>
  );
}

/**
 * Less the border's width, so that the picture's corners run parallel to an outer edge of radius
 * _16.
 */
const INNER_RADIUS = BorderRadius._16 - BorderWidth.md;

/**
 * The card has no padding, which lets the picture reach its edges; the words bring their own.
 */
const styles = StyleSheet.create({
  card: { padding: 0 },
  picture: {
    height: IMAGE_HEIGHT,
    overflow: "hidden",
    borderTopLeftRadius: INNER_RADIUS,
    borderTopRightRadius: INNER_RADIUS,
  },
  image: { width: "100%", height: IMAGE_HEIGHT },
  words: { padding: Space.md, gap: Space._3Xs },
  link: { flexDirection: "row", alignItems: "center", marginTop: Space.xs },
});
