/*
 * Shows a small picture of the store that opens a larger one in a window over the screen. The
 * address of the picture decides whether there is anything to show, and two pieces of state
 * remember whether the window is open and which address failed.
 */
import { ModalWindow } from "@quarvel/ui/design-system/modal";
import { BorderRadius, Opacity, useColors } from "@quarvel/ui/design-system/tokens";
import { ImageOrSvg } from "@quarvel/ui/library/images/remote";
import { useState } from "react";
import { Pressable, StyleSheet, useWindowDimensions, View } from "react-native";
import { ThumbnailHeader } from "../map/FindStoreHeader";
import { findStoreTestIds } from "../testIds";
import { text } from "../texts";

/**
 * Used for the width as well: the thumbnail is a square, and "cover" crops a wider picture to fill
 * it.
 */
const THUMBNAIL_IMAGE_HEIGHT = 97;
/** The pictures' width for each point of height. */
const PICTURE_RATIO = 1.5;

/** The shop front, which fills the screen when it is pressed. A picture that does not load takes no room. */
export function StoreThumbnail({ imageUrl }: { imageUrl?: string }) {
  // Set back to false by the header's close button and by the window's own request to close, such
  // as Android's back button.
  const [isOpen, setIsOpen] = useState(false);
  // The address that failed is kept rather than a mere yes or no, so a picture from another
  // address gets its own try without a reset.
  const [brokenUrl, setBrokenUrl] = useState<string>();
  // This has to stay below the hooks, which must run in the same order at each render.
  if (!imageUrl || imageUrl === brokenUrl) return null;
  return (
    <>
      <Pressable
        role="button"
        accessibilityLabel={text("storeMap.showPicture")}
        testID={findStoreTestIds.thumbnailImageButtonTestId}
        onPress={() => setIsOpen(true)}
        style={({ pressed }) => [styles.thumbnail, pressed && styles.pressed]}
      >
        <ImageOrSvg
          sourceUrl={imageUrl}
          width={THUMBNAIL_IMAGE_HEIGHT}
          height={THUMBNAIL_IMAGE_HEIGHT}
          resizeMode="cover"
          onError={() => setBrokenUrl(imageUrl)}
        />
      </Pressable>
      <ModalWindow
        isVisible={isOpen}
        animationType="fade"
        accessibilityLabel={text("storeMap.picture")}
        onRequestClose={() => setIsOpen(false)}
      >
        <FullImage imageUrl={imageUrl} onClose={() => setIsOpen(false)} />
      </ModalWindow>
    </>
  );
}

/**
 * The picture takes the full width of the window and its height follows: 390 points wide gives 390
 * / 1.5 = 260 high. "contain" shows a picture of another shape whole within that space. The header
 * comes after the picture, and so lies above it where they overlap.
 */
function FullImage({ imageUrl, onClose }: { imageUrl: string; onClose: () => void }) {
  // Read through the hook, so the picture is measured anew when the window changes its size, as on
  // rotation.
  const { width } = useWindowDimensions();
  const backgroundColor = useColors("fixedGrays900");
  return (
    <View style={[styles.screen, { backgroundColor }]} testID={findStoreTestIds.fullImageContainerTestId}>
      <ImageOrSvg sourceUrl={imageUrl} width={width} height={width / PICTURE_RATIO} resizeMode="contain" />
      <ThumbnailHeader onClose={onClose} />
    </View>
  );
}

const styles = StyleSheet.create({
  thumbnail: { alignSelf: "flex-start", overflow: "hidden", borderRadius: BorderRadius._16 },
  pressed: { opacity: Opacity._80 },
  screen: { flex: 1, justifyContent: "center" },
});
