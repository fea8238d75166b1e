/*
 * Lays out sample pictures and one hero slide on a themed ground. Two built-in pictures are first
 * turned into addresses, because RemoteImage takes a string and not an image source. The same
 * addresses then feed both the row of tiles and the slide.
 */
import { Text } from "@quarvel/ui/design-system/text";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { IMAGES } from "@quarvel/ui/theme";
import { View } from "react-native";
import { HeroCarouselVideoItem } from "./HeroCarouselVideoItem";
import { getImageUriFromSource } from "./imageSource";
import { RemoteImage } from "./RemoteImage";

export default function MediaSheet() {
  const background = useColors("uiRibbonBackgroundWhite");
  // The helper may return undefined, and `??` turns that into the string that `uri` requires.
  const phone = getImageUriFromSource(IMAGES.DEVICE_PLACEHOLDER) ?? "";
  // Used three times below: as a tile and as both the first and the last frame of the slide's
  // video.
  const promo = getImageUriFromSource(IMAGES.PROMO_IMAGE!) ?? "";
  return (
    <View style={{ backgroundColor: background }}>
      <View style={{ flexDirection: "row", gap: Space.md, padding: Space.lg }}>
        <RemoteImage uri={phone} resizeMode="contain" style={{ width: 96, height: 96 }} />
        <RemoteImage uri={promo} resizeMode="cover" style={{ width: 96, height: 96 }} />
        <RemoteImage uri="" fallback={<Text text="No picture" />} />
      </View>
      <HeroCarouselVideoItem
        video={{ urls: { lightMode: { video: "", videoFirstFrame: promo, videoLastFrame: promo } } }}
        headerImage={{ url: phone, style: { width: 64, height: 64 } }}
        title="The phone that sees in the dark"
        subtitle="Night pictures without a flash"
        legal="Prices before taxes and fees."
        overlayMarginBottom={Space.lg}
        carouselWidth={390}
        isVisibleInCarousel
        isSingleVisibleInCarousel={false}
      />
    </View>
  );
}
