/*
 * Shows a small image of the shop front in the lower right corner of its parent and opens it full
 * screen on a press. One toggle serves both the thumbnail and the modal's onClose, so the
 * visibility is kept here alone. When the thumbnail fails to load, the image and its modal both
 * go.
 */
import { ImageOrSvg } from "@quarvel/ui/library/images/remote";
import { Touchable } from "@quarvel/ui/library/touchable";
import { BorderRadius, Spacing, shadow } from "@quarvel/ui/theme";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { storeFrontImageIds } from "../testIds";
import { StoreFrontImageFullScreenModal } from "./StoreFrontImageFullScreenModal";

/**
 * Side of the square thumbnail; the cover mode crops a picture of another shape to fill it.
 */
const SIZE = 88;

interface StoreFrontImageProps {
  imageUrl?: string;
  shopImageRuduLabel?: string;
  closeButtonRuduLabel?: string;
}

/** One that does not load is left out, as is one that the store lacks. */
export function StoreFrontImage({
  imageUrl,
  shopImageRuduLabel,
  closeButtonRuduLabel,
}: StoreFrontImageProps) {
  const [showFullScreenModal, setShowFullScreenModal] = useState(false);
  // Keeps the URL that failed rather than a flag, so another picture gets its own try without a
  // reset: after a.jpg fails, b.jpg differs from it and is drawn, while a.jpg stays hidden.
  const [brokenUrl, setBrokenUrl] = useState<string>();
  if (!imageUrl || imageUrl === brokenUrl) return null;
  const toggle = () => setShowFullScreenModal(!showFullScreenModal);
  return (
    <View testID={storeFrontImageIds.container} style={styles.place}>
      <Touchable accessibilityLabel={shopImageRuduLabel} onPress={toggle} style={styles.thumbnail}>
        <ImageOrSvg
          testId={storeFrontImageIds.image}
          sourceUrl={imageUrl}
          width={SIZE}
          height={SIZE}
          resizeMode="cover"
          onError={() => setBrokenUrl(imageUrl)}
        />
      </Touchable>
      <StoreFrontImageFullScreenModal
        onClose={toggle}
        {...{ imageUrl, showFullScreenModal, closeButtonRuduLabel }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  place: { position: "absolute", right: Spacing.M, bottom: Spacing.M, ...shadow.sm },
  thumbnail: { overflow: "hidden", borderRadius: BorderRadius.M },
});
